/*
 * Answers questions about kinds of guardians and about single ones by looking them up anew each
 * time; no guardian is kept here. Three lookups carry the whole class: `DataOf` finds the
 * definition of a kind, `Find` a guardian by its unique id, and `Own` the player's guardian of a
 * kind. Their null results become the defaults that callers see, with `StateOf` and `ValuesOf`
 * doing so for states and values. The injected properties must be set before the first question.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>Reads the definitions of guardians, and those that the player knows.</summary>
public sealed partial class GuardianDataProvider : IGuardianDataProvider
{
    [Inject] public IServerTimeDataProvider ServerTime { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public GuardiansModel GuardiansModel { get; set; }
    [Inject] public ICityResourcesDataProvider CityResourceDataProvider { get; set; }
    [Inject] public IGuardianGearDataProvider GuardianGearDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }

    public bool GuardianExists(string guardianId) => DataOf(guardianId) != null;
    public string GetName(string guardianId) => UiTextTools.GetGuardianName(guardianId) ?? "";
    public string GetGuardianName(long uniqueId) => Find(uniqueId)?.guardianId ?? "";
    public UiGuardianType GetGuardianType(string guardianId) => DataOf(guardianId) is { } kind ? UiEnumHelper.Convert(kind.type) : UiGuardianType.None;
    public UiGuardianRarity GetGuardianRarity(string guardianId) =>
        DataOf(guardianId) is { } kind ? UiEnumHelper.Convert(kind.rarity) : UiGuardianRarity.Invalid;
    public UiGuardianElementalType GetGuardianElementalType(string guardianId) =>
        DataOf(guardianId) is { } kind ? UiEnumHelper.Convert(kind.elementalDamageType) : UiGuardianElementalType.Invalid;
    public IReadOnlyList<string> GetGuardianPurposes(string guardianId) => DataOf(guardianId)?.purposes ?? [];
    /// <summary>
    /// The pattern fails for an unknown kind as well, so such a kind is not huntable, and
    /// `IsPremiumGuardian` is true for it.
    /// </summary>
    public bool IsHuntable(string guardianId) => DataOf(guardianId) is { notHuntable: false };
    public bool IsPremiumGuardian(string guardianId) => !IsHuntable(guardianId);

    public IReadOnlyList<UniqueGuardianStruct> GetAllOwnGuardians() => GuardiansModel.GetOwnGuardians();
    public IReadOnlyList<UniqueGuardianStruct> GetAllEnemyGuardians() => GuardiansModel.GetEnemyGuardians();
    public int GetOwnedGuardiansCount() => GuardiansModel.GetOwnGuardians().Count;

    /// <summary>
    /// Replaces the content of the list, unlike `GetActiveSkillIndices`, which appends to it.
    /// </summary>
    public void GetOwnGuardiansWithState(List<string> guardianIds, UiGuardianState state)
    {
        guardianIds.Clear();
        foreach (var guardian in GuardiansModel.GetOwnGuardians())
            if (StateOf(GuardiansModel.Get(guardian.m_guardianId, guardian.m_owner)) == state) guardianIds.Add(guardian.m_guardianId!);
    }

    public long GetUniqueIdOwn(string guardianId) => Own(guardianId)?.id ?? -1;
    /// <summary>
    /// Takes any owner, so it also finds captives; `GetUniqueIdOwn` is limited to the player.
    /// </summary>
    public long GetUniqueId(string guardianId, int ownerId) => GuardiansModel.Get(guardianId, ownerId)?.id ?? -1;
    public long GetUniqueId(UniqueGuardianStruct guardian) => GuardiansModel.Get(guardian.m_guardianId, guardian.m_owner)?.id ?? -1;
    public GuardianDataValues GetGuardianValuesByUniqueId(long uniqueId) => ValuesOf(Find(uniqueId));
    public GuardianDataValues GetGuardianValuesByOwnId(string guardianId) => ValuesOf(Own(guardianId));
    public GuardianDataValues GetGuardianValuesByGuardianStruct(UniqueGuardianStruct guardian) =>
        ValuesOf(GuardiansModel.Get(guardian.m_guardianId, guardian.m_owner));

    /// <summary>
    /// A guardian that is not found counts as `NotSummoned`, not as an error.
    /// </summary>
    public UiGuardianState GetState(long uniqueId) => StateOf(Find(uniqueId));
    public bool GuardianAlreadySummoned(string guardianId) => StateOf(Own(guardianId)) != UiGuardianState.NotSummoned;
    /// <summary>
    /// Accepts `Released` as well as `Summoned`, so it is wider than
    /// `IsGuardianStateValidForMarch`, and it does not look at the march.
    /// </summary>
    public bool IsGuardianAvailable(string guardianId) => IsFree(StateOf(Own(guardianId)));
    /// <summary>One that has escaped has to come home first.</summary>
    public bool IsGuardianStateValidForMarch(string guardianId) => Own(guardianId) is { marchId: < 1, state: GuardianState_SUMMONED };
    public bool IsOnMarch(long uniqueId) => Find(uniqueId) is { marchId: > 0 };

    /// <summary>
    /// Goes through the own guardians up to three times, so a free one at the end of the list still
    /// wins over a captured one at its start. Null if no guardian is in any of these states.
    /// </summary>
    public string? GetGuardianByAvailability() =>
        FirstOwn(IsFree) ?? FirstOwn(state => state == UiGuardianState.Captured) ?? FirstOwn(state => state == UiGuardianState.Sacrificed);

    public float GetTimerProgress(long uniqueId)
    {
        // Counts as finished when there is no guardian, no timer, or no server time yet, and for
        // one that is summoned. Equal start and end times are caught here because the division
        // below would be by zero.
        if (Find(uniqueId) is not { state: not GuardianState_SUMMONED, timerEndTime: not 0 } guardian
            || guardian.timerEndTime == guardian.timerStartTime || ServerTime.CurrentTime == 0) return 1;
        // With a start of 1000 and an end of 1200, the time 1050 gives 50 / 200 = 0.25, and 1300
        // gives 1.5. At least one unit counts as elapsed, so the progress is above 0 from the
        // start. The cast to float keeps the division from dropping the fraction.
        return Math.Max(1, ServerTime.CurrentTime - guardian.timerStartTime) / (float)(guardian.timerEndTime - guardian.timerStartTime);
    }

    /// <summary>
    /// Clamped before the cast so that a very distant end does not wrap around; negative values are
    /// kept.
    /// </summary>
    public int GetRemainingTime(long uniqueId) =>
        Find(uniqueId) is { } guardian ? (int)Math.Clamp(guardian.timerEndTime - ServerTime.CurrentTime, int.MinValue, int.MaxValue) : 0;

    /// <summary>
    /// The first match in the order of the model wins.
    /// </summary>
    public string GetCityGuardianName()
    {
        foreach (var guardian in GuardiansModel.GetOwnGuardians())
            if (IsOwnCityGuardian(guardian.m_guardianId!)) return guardian.m_guardianId!;
        return "";
    }

    public bool IsOwnCityGuardian(string guardianId) => Own(guardianId) is { isCityGuardian: true };

    Resp.GuardianData? DataOf(string? guardianId) => StartupDataModel.GetStaticGuardianDataByName(guardianId);
    Resp.Guardian? Find(long uniqueId) => GuardiansModel.GetByUniqueId(uniqueId);
    /// <summary>
    /// Asks for the player's id on each call, so the answer follows the id that
    /// `PlayerDataProvider` gives at that moment.
    /// </summary>
    Resp.Guardian? Own(string guardianId) => GuardiansModel.Get(guardianId, PlayerDataProvider.GetId());

    /// <summary>
    /// Checks states in the order of the model and stops at the first match; the order of
    /// preference lies with the caller.
    /// </summary>
    string? FirstOwn(Predicate<UiGuardianState> isWanted)
    {
        foreach (var guardian in GuardiansModel.GetOwnGuardians())
            if (isWanted(StateOf(GuardiansModel.Get(guardian.m_guardianId, guardian.m_owner)))) return guardian.m_guardianId;
        return null;
    }

    /// <summary>
    /// Shared by the choice of an available guardian and the search for one to evolve, so a state
    /// added here changes both.
    /// </summary>
    static bool IsFree(UiGuardianState state) => state is UiGuardianState.Summoned or UiGuardianState.Released;
    static UiGuardianState StateOf(Resp.Guardian? guardian) => guardian == null ? UiGuardianState.NotSummoned : UiEnumHelper.Convert(guardian.state);
    /// <summary>
    /// `new()` leaves `m_id` null, which `GetActiveSkillIndices` tests before it uses the values.
    /// </summary>
    static GuardianDataValues ValuesOf(Resp.Guardian? guardian) =>
        guardian == null ? new() : new(guardian.guardianId, guardian.level, guardian.evolutionLevel, guardian.state);
}
