namespace ZendaFramework;

/// <summary>Ids of the framework's own panels. Their layouts are named as the members. All but the mask are spare parts.</summary>
public enum EngineUI
{
    Engine = 100000,
    ProgressPanel = 100001,
    FloatMessagePanel = 100002,
    TransitionPanel = 100003,
    MaskPanel = 100004,
    ScreenEffectPanel = 100005,
}
