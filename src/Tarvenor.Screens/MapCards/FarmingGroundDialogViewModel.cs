/*
 * Answers the questions of the farming ground card from the data providers. It keeps no results,
 * so each call reflects the providers' present state, and the view must ask again after a change.
 * Most answers rest on who occupies the ground, whether the player has a march there, and whether
 * the ground is a shrine, which is recognised by the resource Worship. IsAttackOrSpyPossible is
 * separate from the button rules and is asked on a click.
 */
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Decides what the card of the selected farming ground shows, and whether a march may go there.</summary>
public sealed class FarmingGroundDialogViewModel
{
    public enum PlunderErrorType { None, OccupiedByAlly, ShieldActive, OutOfRange, NoFarmingGroundSelected }

    public enum FlagColorSetup { Player, Ally, Hostile }

    [Inject] public IFarmingGroundDataProvider FarmingGroundDataProvider { get; set; }
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public IWmMarchDataProvider WmMarchDataProvider { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public PointOfInterestMarchDataProvider Marches { get; set; }

    IFarmingGroundDataProvider Grounds => FarmingGroundDataProvider;
    bool IsShrine => Grounds.GetFarmingGroundResourceType() == UiResourceType.Worship;
    /// <summary>A player can have only one army at each ground or on its way there.</summary>
    bool HasOwnMarch => Grounds.IsOccupiedBySelf() || Marches.HasOwnMarch(Grounds.GetId());

    /// <summary>
    /// Hidden once the player has a march here, except at a spawning shrine, where the hint stays
    /// in either case.
    /// </summary>
    public bool ShouldShowHint() => !HasOwnMarch || Grounds.IsSpawningShrine();
    public bool ShouldShowHomeButton() => HasOwnMarch;
    public bool ShouldShowProgress() => Grounds.IsOccupiedBySelf();
    public bool ShouldShowScoutButton() => Grounds.IsOccupiedByEnemy();
    public bool ShouldShowCountdown() => !Grounds.IsSpawningShrine();

    /// <summary>
    /// Only a shrine brings in the guardian's state; for other grounds the last condition is met
    /// without asking. A missing guardian name is passed on as an empty one.
    /// </summary>
    public bool ShouldShowAttackButton() =>
        Grounds.IsOccupiedByEnemy() && !HasOwnMarch
            && (!IsShrine || GuardianDataProvider.IsGuardianStateValidForMarch(Grounds.GetRequiredGuardianNameAndEvolution(out _) ?? ""));

    /// <summary>
    /// The pattern also fails on null, so without a selected ground the button is hidden.
    /// </summary>
    public bool ShouldShowClaimButton() =>
        Grounds.GetSelectedFarmingGround() is { IsOccupied: false, IsDepleted: false }
            && !HasOwnMarch && !Grounds.IsSpawningShrine() && (!IsShrine || IsRequiredGuardianReady());

    public void GetCollectedLoot(out long current, out long total) =>
        Grounds.GetLoadInformationIfLoaded(Grounds.IsOccupiedBySelf() ? Grounds.GetSelectedFarmingGround() : null, out current, out total, out _);

    /// <summary>
    /// Both results are 0 unless the player himself occupies the ground.
    /// </summary>
    public void GetProgress(out int remainingSeconds, out float fraction)
    {
        remainingSeconds = Grounds.IsOccupiedBySelf() ? Grounds.GetRemainingGatheringTime() : 0;
        fraction = Grounds.IsOccupiedBySelf() ? Grounds.GetProgress() : 0;
    }

    /// <summary>
    /// Player is also the answer for a free ground, so a caller that needs the difference must ask
    /// IsNotOccupied as well.
    /// </summary>
    public FlagColorSetup GetFlagColorSetup() =>
        Grounds.IsOccupiedByAlly() ? FlagColorSetup.Ally : Grounds.IsOccupiedByEnemy() ? FlagColorSetup.Hostile : FlagColorSetup.Player;

    /// <summary>
    /// A shrine held by the player yields all four events; an ordinary free ground only the first
    /// two. GuardianData matters at shrines because the claim and attack buttons depend on the
    /// guardian.
    /// </summary>
    public UiLogicEventType GetEventType() => UiLogicEventType.FarmingGroundData | UiLogicEventType.ExtendedMarchData
        | (Grounds.IsOccupiedBySelf() ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None)
        | (IsShrine ? UiLogicEventType.GuardianData : UiLogicEventType.None);

    /// <summary>
    /// The first match wins: an allied ground out of range is reported as OccupiedByAlly. The
    /// shield counts only against an enemy occupant, so a free ground can be claimed under it.
    /// </summary>
    public PlunderErrorType IsAttackOrSpyPossible()
    {
        if (Grounds.IsOccupiedByEnemy() && CityDataProvider.PlayerShieldActive) return PlunderErrorType.ShieldActive;
        if (Grounds.IsOccupiedByAlly()) return PlunderErrorType.OccupiedByAlly;
        if (Grounds.GetSelectedFarmingGround() is not { } ground) return PlunderErrorType.NoFarmingGroundSelected;
        return WmMarchDataProvider.IsValidMarchDistance(ground.Position) ? PlunderErrorType.None : PlunderErrorType.OutOfRange;
    }

    bool IsRequiredGuardianReady()
    {
        string guardian = Grounds.GetRequiredGuardianNameAndEvolution(out int evolution) ?? "";
        long id = GuardianDataProvider.GetUniqueIdOwn(guardian);
        // The state is tested first, so the values are read only for a summoned or released
        // guardian. If evolution 3 is required, 3 or 4 will do and 2 will not; a guardian already
        // on a march is refused.
        return GuardianDataProvider.GetState(id) is UiGuardianState.Summoned or UiGuardianState.Released
            && GuardianDataProvider.GetGuardianValuesByUniqueId(id).m_evolution >= evolution
            && !GuardianDataProvider.IsOnMarch(id);
    }
}
