/*
 * Supplies the unlock overlay with the state and texts for an extra march. Initialize takes a
 * snapshot of the running boost and then lets the base class choose the item; the texts and the
 * end time rest on that snapshot until the next Initialize. The limit warning and the missing
 * amount are instead computed at each call.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>The offer of an additional march.</summary>
public sealed class ExtraMarchUnlockViewModel : PremiumUnlockViewModel, IPremiumUnlockViewModel
{
    long m_endTime;

    public bool IsExtending { get; private set; }
    public bool HighlightTime => false;
    /// <summary>
    /// Having exactly as many marches as the limit gives no warning: 5 of 5 is fine, 6 of 5 warns.
    /// </summary>
    public bool ShowLimitOverdrawnWarning => CountMarches() > Data.MarchDataProvider.GetMaxConcurrentMarchCount();

    public void Initialize(UiPremiumUnlockContext context)
    {
        IsExtending = Data.ModifierDataProvider.IsBoostedByItem(UiModifierTarget.MarchAmount, out long expiry);
        m_endTime = IsExtending ? expiry : 0;
        ChooseItem(context);
    }

    public override UiItemEffectType GetItemEffectType() => UiItemEffectType.AddExtraMarch;
    public long GetEndTime() => m_endTime;
    public string? GetItemTargetId() => null;
    public Req.ItemTargetType GetItemTargetType() => Req.ItemTargetType.ItemTargetType_MARCH;

    public string GetHeadlineText() => GetText("headline");
    public string GetDescriptionText() => GetText("descr");
    public string GetActionText() => GetText("action");

    /// <summary>
    /// The same for each item id: one item once the maximum is reached, otherwise 0.
    /// </summary>
    protected override int GetMissingAmount(string itemId) => Data.ExtendedMarchDataProvider.IsMarchCountMaxReached() ? 1 : 0;

    /// <summary>
    /// While extending, the part headline gives the key
    /// base.modifiers.extend_extra_march_overlay_headline.
    /// </summary>
    string GetText(string part) => UiTextTools.Localize($"base.modifiers.{(IsExtending ? "extend" : "add")}_extra_march_overlay_{part}");

    /// <summary>Returning guardians do not count towards the march limit.</summary>
    int CountMarches() => Data.AffairMarchDataProvider.GetMarchesOfPlayer(Data.PlayerDataProvider.GetId())
        ?.Count(each => each.march?.marchType != Shr.MarchType.MarchType_RETURNING_GUARDIAN) ?? 0;
}
