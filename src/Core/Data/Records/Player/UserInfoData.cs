using ZendaFramework;

namespace MainGame;

/// <summary>Holds nothing; its file is part of every save.</summary>
public sealed class UserInfoData : IDataClass;
