namespace Tarvenor.Vocabulary;

/// <summary>What happens after the camera has reached a slot.</summary>
public enum UiScrollToSlotAction
{
    None = 0,
    SetPremiumBuildQueueAsPreferred = 1,
}
