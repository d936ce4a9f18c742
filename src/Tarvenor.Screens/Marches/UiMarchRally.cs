/*
 * Describes a march that belongs to a rally, whether the player's or an ally's, mostly from the
 * state of the rally. Both public constructors end in the private one, which fixes rally, owner
 * and type; everything else is read anew from the providers. Joined troops pass through three
 * phases: to the initiator, waiting with him, and on to the target. Headline, label, time and
 * progress each have to tell these apart, because the rally itself is already waiting while a
 * supporter still marches towards it.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A march of a rally: the attack, or troops that join it. Its times are those of the rally.</summary>
public sealed class UiMarchRally : IUiMarchSpecialization
{
    /// <summary>
    /// Whose share of the rally is counted and timed: the sender of the march seen on the map, or
    /// the player if none was given.
    /// </summary>
    readonly int m_marchOwnerId;

    /// <summary>Of the player.</summary>
    public UiMarchRally(long marchId) : this(marchId, null, Rallies.GetRallyInfoByAttachedMarchId(marchId)?.id ?? 0) { }

    /// <summary>Of an ally, seen on the map.</summary>
    public UiMarchRally(MapDataMarch march, long rallyId) : this(march.Id, march, rallyId) { }

    /// <summary>
    /// Without a march from the map, owner and type come from the player's own data. A rally id of
    /// 0 means that none was found for the march.
    /// </summary>
    UiMarchRally(long marchId, MapDataMarch? march, long rallyId)
    {
        MarchId = marchId;
        RallyId = rallyId;
        m_marchOwnerId = (int)(march?.OwnerId ?? UiView.Data.PlayerDataProvider.GetId());
        WmMarchType = march?.Type ?? UiView.Data.ExtendedMarchDataProvider.GetWmMarchType(marchId);
    }

    public long MarchId { get; }
    public long RallyId { get; }
    public UiMarchType MarchType => MapDataMarch.ConvertMarchType(WmMarchType);
    public WmMarchType WmMarchType { get; }
    /// <summary>
    /// Once the rally has set out, joined troops are found by the march of the rally, before that
    /// by their own. GetMarchCoords switches on the same condition, so that id and coordinates
    /// belong together.
    /// </summary>
    public long GoToMarchId => IsSupportOnWayToTarget ? Rallies.GetRallyMarchId(RallyId) : MarchId;

    public UiMarchesColorStyle Style => UiMarchesColorStyle.Orange;
    public UiMarchesDestinationLabel DestinationLabel => UiMarchesDestinationLabel.Destination;
    public string DestinationName => UiView.Data.AffairMarchDataProvider.GetRallyDestinationName(MarchId, RallyId);
    public IntVector2? DestinationCoordinates => GetMarchCoords();

    /// <summary>
    /// Only troops that have reached the initiator are pending; a supporter still on his way there
    /// keeps the usual headline of his type.
    /// </summary>
    public string Headline => !IsWaiting ? UiMarchesHelper.GetHeadline(MarchId, WmMarchType) : MarchType switch
    {
        UiMarchType.RallyAttack => UiMarchesHelper.Localize(UiMarchesHeadline.PendingRallyAttack),
        UiMarchType.RallySupport when !IsMarchingToInitiator => UiMarchesHelper.Localize(UiMarchesHeadline.PendingRallySupport),
        _ => UiMarchesHelper.GetHeadline(MarchId, WmMarchType),
    };

    /// <summary>On the map's card the attack counts the whole rally.</summary>
    public string Troops => UiTextTools.FormatTroopAmount(
        MarchType == UiMarchType.RallyAttack && UiView.DialogManager?.GetCurrentDialogType() == DialogType.MarchInfo
            ? Rallies.GetTotalTroopAmount(RallyId, injured: false)
            : Rallies.GetTroopAmount(RallyId, m_marchOwnerId, injured: false));

    static IRallyInfoDataProvider Rallies => UiView.Data.RallyInfoDataProvider;

    bool IsWaiting => Rallies.GetRallyState(RallyId) == UiRallyState.WaitingToBeLaunched;
    bool IsOnWayToTarget => Rallies.GetRallyState(RallyId) == UiRallyState.OnWayToTarget;
    bool IsSupportOnWayToTarget => MarchType == UiMarchType.RallySupport && IsOnWayToTarget;
    bool IsMarchingToInitiator => MarchType == UiMarchType.RallySupport && Rallies.IsPlayerMarchingToInitiator(RallyId, m_marchOwnerId);

    public IntVector2 GetMarchCoords()
    {
        if (IsSupportOnWayToTarget) return Rallies.GetTargetCoordinates(RallyId);
        UiView.Data.AffairMarchDataProvider.GetTargetCoordinates(MarchId, out int x, out int y);
        return new(x, y);
    }

    public MarchProgress? GetProgress() =>
        new(IsWaiting && !IsMarchingToInitiator ? UiMarchesProgressLabel.Waiting : UiMarchesProgressLabel.Arriving, GetRemainingDuration());

    public float GetDurationProgress()
    {
        // Only a value from 0 up to, but not including, 1 counts as marching to the initiator: 0.4
        // is returned, while 1 or -1 leads on to the progress of the rally.
        if (MarchType == UiMarchType.RallySupport && Rallies.GetPlayerRemainingMarchingProgress(RallyId, m_marchOwnerId) is >= 0 and < 1 and var progress)
            return progress;
        return IsOnWayToTarget ? Rallies.GetMarchDurationProgress(RallyId) : Rallies.GetExpiryDurationProgress(RallyId);
    }

    /// <summary>First to the one who called the rally, then until it leaves, then to its target.</summary>
    long GetRemainingDuration()
    {
        // With 40 seconds to the initiator and 300 until the launch this gives 40; at 0 the time
        // until the launch takes over.
        if (MarchType == UiMarchType.RallySupport && Rallies.GetPlayerRemainingMarchingTime(RallyId, m_marchOwnerId) is > 0 and var seconds) return seconds;
        // A time that has run out gives 0, not a negative number.
        return Math.Max(0, IsOnWayToTarget ? Rallies.GetRemainingMarchDuration(RallyId) : Rallies.GetRemainingExpiryDuration(RallyId));
    }
}
