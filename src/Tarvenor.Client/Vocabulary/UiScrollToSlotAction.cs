namespace Tarvenor.Vocabulary;

/// What happens after the camera has reached a slot.
public enum UiScrollToSlotAction
{
    None = 0,
    SetPremiumBuildQueueAsPreferred = 1,
}
