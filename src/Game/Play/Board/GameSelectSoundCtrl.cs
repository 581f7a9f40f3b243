using ZendaFramework;

namespace MainGame;

/// <summary>The sounds that some kinds of cards make when they land in the tray.</summary>
internal static class GameSelectSoundCtrl
{
    private const int Wild = 43;
    private const int Enchanted = 44;

    public static void TryPlaySound(BaseCard card)
    {
        if (card is EnchantedCard or CloneCard { cloneCard: EnchantedCard }) AudioHelper.PlaySound(Enchanted);
        else if (card is MagnetCard) AudioHelper.PlaySoundByName("sound_magnet1");
        else if (card is MirrorCard) AudioHelper.PlaySoundByName("sound_mirror");
        else if (card.data.IsWild) AudioHelper.PlaySound(Wild);
    }
}
