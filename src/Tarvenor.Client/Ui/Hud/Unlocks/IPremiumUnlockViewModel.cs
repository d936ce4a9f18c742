namespace Tarvenor.Ui.Hud.Unlocks;

/// Something that items give for a time, as the offer of it tells it.
public interface IPremiumUnlockViewModel
{
    /// The player has it already.
    bool IsExtending { get; }
    /// He has it, but not for long enough.
    bool HighlightTime { get; }
    /// He uses more than he may have without it.
    bool ShowLimitOverdrawnWarning { get; }

    /// At each opening.
    void Initialize(UiPremiumUnlockContext context);

    UiItemEffectType GetItemEffectType();
    /// The id of the item that is offered.
    string GetItemName();
    int GetItemsOwned();
    /// How many of them it takes; below 1 if the time is enough as it is.
    int GetMissingAmount();
    /// In ankhs, for those that the player does not own.
    int GetPrice(int amount);
    /// On the server's clock; 0 if he does not have it.
    long GetEndTime();
    string? GetItemTargetId();
    Req.ItemTargetType GetItemTargetType();

    string GetHeadlineText();
    string GetDescriptionText();
    string GetActionText();
}
