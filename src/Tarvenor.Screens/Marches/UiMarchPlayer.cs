/*
 * Describes one march to the lists by asking the shared data providers anew at nearly every read.
 * Only the id, the two march types and the load requests are kept from construction, so status,
 * troops, times and coordinates follow the data, while a changed type needs a new object. The
 * status steers most answers: the label, the resource icon and the kind of progress. The load is
 * the one value that may be missing; asking for progress then also requests it, and a later call
 * can find it.
 */
using Tarvenor.Core;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A march of the player.</summary>
public class UiMarchPlayer : IUiMarchSpecialization
{
    public UiMarchPlayer(long marchId, MarchLoadRequests requests)
    {
        Requests = requests;
        MarchId = marchId;
        MarchType = Marches.GetMarchType(marchId);
        WmMarchType = OwnMarches.GetWmMarchType(marchId);
    }

    public long MarchId { get; }
    public UiMarchType MarchType { get; }
    public WmMarchType WmMarchType { get; }

    public bool IsAttentionNeeded => OwnMarches.IsMarchUnderAttack(MarchId);

    /// <summary>
    /// The first match wins: a fighter march is orange even if it also counts as reinforcing, and
    /// what fits neither test is blue.
    /// </summary>
    public virtual UiMarchesColorStyle Style =>
        OwnMarches.IsFighterMarch(MarchId) || MarchType is UiMarchType.Espionage or UiMarchType.ReturningEspionage ? UiMarchesColorStyle.Orange
        : OwnMarches.IsTradingMarch(MarchId) || OwnMarches.IsReinforcingMarch(MarchId) ? UiMarchesColorStyle.Green
        : UiMarchesColorStyle.Blue;

    public string Headline => UiMarchesHelper.GetHeadline(MarchId, WmMarchType);
    public virtual string? Troops => HasNoTroops(WmMarchType) ? null : UiTextTools.FormatTroopAmount(Marches.GetTroopAmount(MarchId));
    public string DestinationName => Marches.GetDestinationName(MarchId, 0);
    public IntVector2? DestinationCoordinates => GetMarchCoords();

    /// <summary>
    /// The same place changes its label with the status: a march on its way out or returning gives
    /// Destination, one that stands there gives Location.
    /// </summary>
    public UiMarchesDestinationLabel DestinationLabel =>
        Status is UiMarchStatus.AtLocation or UiMarchStatus.Stationed ? UiMarchesDestinationLabel.Location : UiMarchesDestinationLabel.Destination;

    protected MarchLoadRequests Requests { get; }
    protected static IAffairMarchDataProvider Marches => UiView.Data.AffairMarchDataProvider;
    protected UiMarchStatus Status => Marches.GetMarchStatus(MarchId);

    static IExtendedMarchDataProvider OwnMarches => UiView.Data.ExtendedMarchDataProvider;

    /// <summary>Spies, traders and freed guardians travel without an army.</summary>
    public static bool HasNoTroops(WmMarchType type) => type is WmMarchType.Espionage or WmMarchType.ReturningEspionage
        or WmMarchType.ReturningGuardian or WmMarchType.Trade or WmMarchType.ReturningTrade;

    public IntVector2 GetMarchCoords()
    {
        Marches.GetTargetCoordinates(MarchId, out int x, out int y);
        return new(x, y);
    }

    /// <summary>
    /// False leaves the icon as it was, so the caller has to deal with the picture it may still
    /// hold.
    /// </summary>
    public virtual bool SetResourceIcon(UiIcon icon)
    {
        if (Status != UiMarchStatus.AtLocation) return false;
        icon.Set(Marches.GetFarmingResourceType(MarchId));
        return true;
    }

    /// <summary>
    /// A stationed march has no end to wait for, hence null. At a location the load may still be
    /// null while the time is known. A status without a case of its own counts as arriving.
    /// </summary>
    public virtual MarchProgress? GetProgress() => Status switch
    {
        UiMarchStatus.Stationed => null,
        UiMarchStatus.AtLocation => new(UiMarchesProgressLabel.Loading, Marches.GetRemainingDuration(MarchId), GetLoad()),
        UiMarchStatus.Returning => new(UiMarchesProgressLabel.Returning, Marches.GetRemainingDuration(MarchId)),
        _ => new(UiMarchesProgressLabel.Arriving, Marches.GetRemainingDuration(MarchId)),
    };

    public virtual float GetDurationProgress() => Marches.GetDurationProgress(MarchId);

    public IReadOnlyList<Resp.Reward> GetDetailedLoot() => Marches.GetDetailedLoot(MarchId);
    public IReadOnlyList<MarchTroops> GetDetailedTroops() => Marches.GetTroops(MarchId).ConvertAll(troop => ToTroops(troop, troop.amount));
    /// <summary>
    /// The amount is that of the hospital, not of the whole troop: 100 soldiers with 30 in hospital
    /// give an entry of 30, and those with 0 are dropped.
    /// </summary>
    public IReadOnlyList<MarchTroops> GetInjuredTroops() =>
        [.. Marches.GetTroops(MarchId).Where(troop => troop.inHospitalAmount > 0).Select(troop => ToTroops(troop, troop.inHospitalAmount))];
    public IReadOnlyList<MarchGuardian> GetGuardians() =>
        Marches.GetGuardians(MarchId).ConvertAll(guardian => new MarchGuardian(guardian.guardianId, guardian.evolutionLevel, guardian.level));

    /// <summary>Null until the server has told what stands on the ground. The map may not know yet whose march has arrived there.</summary>
    protected virtual (long Current, long Target)? GetLoad()
    {
        // Both answers are needed, and the second builds on the first. The target is capped by
        // what the ground holds: a target of 5000 on a ground with 3000 becomes 3000.
        if (Marches.GetFarmingGroundInfoIfLoaded(MarchId) is { } ground
            && Marches.GetMarchLoadInformation(MarchId, ground.CurrentAmount, out long current, out long target, out _))
            return (current, Math.Min(target, ground.CurrentAmount));
        // Reached when either answer is missing, and again on each call until both are there.
        Requests.RequestMarch(MarchId, Marches.GetTargetId(MarchId));
        return null;
    }

    static MarchTroops ToTroops(Resp.Troop troop, int amount) => new(UiEnumHelper.Convert(troop.troopId), UiTroopAttribute.None, amount);
}
