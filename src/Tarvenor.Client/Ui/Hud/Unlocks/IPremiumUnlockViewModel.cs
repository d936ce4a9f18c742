namespace Tarvenor.Ui.Hud.Unlocks;

/// What the unlock overlay shows and uses: the item, its target, and the texts.
public interface IPremiumUnlockViewModel
{
    /// True if the boost is active already.
    bool IsExtending { get; }
    /// True if the boost is active, but ends too soon.
    bool HighlightTime { get; }
    /// True if more marches are under way than the present limit allows.
    bool ShowLimitOverdrawnWarning { get; }

    /// Called each time the overlay opens.
    void Initialize(UiPremiumUnlockContext context);

    UiItemEffectType GetItemEffectType();
    /// The id of the item that is offered.
    string GetItemName();
    int GetItemsOwned();
    /// The number of items that are needed; below 1 if the remaining time is sufficient.
    int GetMissingAmount();
    /// The price in ankhs of the items that the player lacks.
    int GetPrice(int amount);
    /// In server time; 0 if the boost is not active.
    long GetEndTime();
    string? GetItemTargetId();
    Req.ItemTargetType GetItemTargetType();

    string GetHeadlineText();
    string GetDescriptionText();
    string GetActionText();
}
