namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>What the unlock overlay shows and uses: the item, its target, and the texts.</summary>
public interface IPremiumUnlockViewModel
{
    /// <summary>True if the boost is active already.</summary>
    bool IsExtending { get; }
    /// <summary>True if the boost is active, but ends too soon.</summary>
    bool HighlightTime { get; }
    /// <summary>True if more marches are under way than the present limit allows.</summary>
    bool ShowLimitOverdrawnWarning { get; }

    /// <summary>Called each time the overlay opens.</summary>
    void Initialize(UiPremiumUnlockContext context);

    UiItemEffectType GetItemEffectType();
    /// <summary>The id of the item that is offered.</summary>
    string GetItemName();
    int GetItemsOwned();
    /// <summary>The number of items that are needed; below 1 if the remaining time is sufficient.</summary>
    int GetMissingAmount();
    /// <summary>The price in ankhs of the items that the player lacks.</summary>
    int GetPrice(int amount);
    /// <summary>In server time; 0 if the boost is not active.</summary>
    long GetEndTime();
    string? GetItemTargetId();
    Req.ItemTargetType GetItemTargetType();

    string GetHeadlineText();
    string GetDescriptionText();
    string GetActionText();
}
