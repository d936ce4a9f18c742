using Tarvenor.Core;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A march of somebody else that comes to the player. Its report tells only what the player's watch can make out.</summary>
public sealed class UiMarchIncoming(long marchId) : IUiMarchSpecialization
{
    public long MarchId => marchId;
    /// <summary>
    /// Both types are read once, at construction. A change of type shows only in a new object,
    /// which is why UiMarchEntry chooses its specialization again at each refresh.
    /// </summary>
    public UiMarchType MarchType { get; } = Reports.GetMarchType(marchId);
    public WmMarchType WmMarchType { get; } = Reports.GetWmMarchType(marchId);

    public bool IsAttentionNeeded => Reports.IsIncomingAttack(MarchId);
    public bool IsFriendly => MarchType is UiMarchType.Trade or UiMarchType.Reinforcement or UiMarchType.RallySupport;

    public UiMarchesColorStyle Style => IsFriendly ? UiMarchesColorStyle.Green : UiMarchesColorStyle.Orange;
    /// <summary>
    /// Arrived helpers are tested first, so they are called reinforcement even if the purpose is
    /// hidden. A remaining time below 1 counts as arrived.
    /// </summary>
    public string Headline => HasArrivedToHelp ? UiTextTools.Localize("enums.supporttypes.REINFORCEMENT")
        : Reports.IsPurposeVisible(MarchId) ? UiMarchesHelper.GetHeadline(MarchId, WmMarchType)
        : UiMarchesHelper.Localize(UiMarchesHeadline.Unknown);
    public UiMarchesDestinationLabel DestinationLabel => IsFriendly ? UiMarchesDestinationLabel.Partner : UiMarchesDestinationLabel.Attacker;
    /// <summary>
    /// Null makes the row hide its link to the map, so the link appears only for marches on an
    /// alliance building.
    /// </summary>
    public IntVector2? DestinationCoordinates =>
        Reports.GetTargetType(MarchId) == Shr.TargetType.TargetType_ALLIANCE_BUILDING ? GetMarchCoords() : null;

    /// <summary>
    /// A trade has no troops to speak of and returns null, which hides the field. Hidden troops
    /// keep the field and get the text for unknown.
    /// </summary>
    public string? Troops => MarchType == UiMarchType.Trade ? null
        : Reports.IsTroopsVisible(MarchId) ? UiTextTools.FormatTroopAmount(Reports.GetTroopAmount(MarchId))
        : UiMarchesHelper.GetValueUnknown();

    /// <summary>Who comes, not where he goes.</summary>
    public string DestinationName
    {
        get
        {
            // With both visible, the result is tag and name; with only the player, the name
            // without a tag; with only the alliance, its tag in place of the name.
            bool isPlayerVisible = Reports.IsOriginPlayerVisible(MarchId), isAllianceVisible = Reports.IsOriginAllianceVisible(MarchId);
            if (!isPlayerVisible && !isAllianceVisible) return UiMarchesHelper.GetValueUnknown();
            string tag = isAllianceVisible ? Reports.GetOriginAlliance(MarchId)?.tag ?? "" : "";
            return isPlayerVisible ? UiTextTools.FormatPlayerName(tag, Reports.GetOriginName(MarchId)) : UiTextTools.FormatPlayerName("", tag);
        }
    }

    static IIncomingReportsDataProvider Reports => UiView.Data.IncomingReportsDataProvider;
    /// <summary>Such troops stay in the list.</summary>
    bool HasArrivedToHelp => MarchType == UiMarchType.Reinforcement && Reports.GetRemainingDuration(MarchId) < 1;

    public IntVector2 GetMarchCoords() => Reports.GetCoordinates(MarchId) is { } target ? new(target.x, target.y) : IntVector2.s_invalid;

    /// <summary>
    /// Null hides the bar, either because the time is not visible or because the helpers have
    /// arrived and nothing is left to count down.
    /// </summary>
    public MarchProgress? GetProgress() =>
        Reports.IsTimeVisible(MarchId) && !HasArrivedToHelp ? new(UiMarchesProgressLabel.Arriving, Reports.GetRemainingDuration(MarchId)) : null;

    public float GetDurationProgress() => Reports.GetRemainingDurationProgress(MarchId);

    /// <summary>
    /// Missing loot becomes an empty list, so the details hide that section and do not call it
    /// unknown.
    /// </summary>
    public IReadOnlyList<Resp.Reward> GetDetailedLoot() => Reports.GetDetailedLoot(MarchId) ?? [];
    public IReadOnlyList<MarchTroops> GetInjuredTroops() => [];

    public IReadOnlyList<MarchGuardian>? GetGuardians() => Reports.IsGuardiansVisible(MarchId)
        ? Reports.GetGuardians(MarchId).ConvertAll(guardian => new MarchGuardian(guardian.name, guardian.evolution, guardian.level)) : null;

    public IReadOnlyList<MarchTroops>? GetDetailedTroops()
    {
        var troops = Reports.GetTroops(MarchId);
        // Null also covers an amount without its kinds: no kinds but 500 troops is unknown, while
        // no kinds and 0 troops gives an empty list.
        if (!Reports.IsTroopsVisible(MarchId) || troops.Count == 0 && Reports.GetTroopAmount(MarchId) > 0) return null;
        return troops.ConvertAll(troop => new MarchTroops(UiEnumHelper.Convert(troop.troopId), UiEnumHelper.Convert(troop.troopAttribute), troop.amount));
    }
}
