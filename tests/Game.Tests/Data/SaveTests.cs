/*
 * Checks that what changes in a frame is on disk after one host step, by counting the save files
 * and by reading values back after a restart.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class SaveTests : PlayerTest
{
    [Fact]
    public void EveryRecordOfANewPlayerIsOnDiskAfterTheFirstFrame()
    {
        // Only one record is asked for here, yet 31 files must appear.
        Data<ItemData>();
        Host.Step();
        Assert.Equal(31, Directory.GetFiles(SaveDataMgr.Folder).Length);
        Assert.Equal(500, Data<ItemData>().GetItemNum(ItemId.Coin));
    }

    [Fact]
    public void WhatChangedInAFrameIsThereAfterARestart()
    {
        Data<GameData>().SetUserName("Ana");
        Data<HalloweenData25>().SetBonusRewardMap(new() { [0] = new() { [1] = [(1001, 50)] } });
        // For heads the second argument comes back as an id, not as an amount: 7 gives [7].
        PlayerArchitecture.S.GetSystem<InventorySystem>().AddItem(ItemId.Heads, 7);
        Host.Step();
        Restart();
        Assert.Equal("Ana", Data<GameData>().userName);
        Assert.Equal((1001, 50), Data<HalloweenData25>().GetBonusRewardMap(0, 1)![0]);
        Assert.Equal([7], PlayerArchitecture.S.GetSystem<InventorySystem>().GetHeadIds());
    }
}
