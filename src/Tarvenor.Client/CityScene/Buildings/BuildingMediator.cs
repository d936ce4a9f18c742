/*
 * Carries the state of one building slot from the models into its view. OnRegister subscribes to
 * the signals and makes a first full pass. After that, UpdateBuilding sends the slot's record
 * through the Building setter to Show, while narrower signals refresh only the feedback, the
 * flames or the lock. During a level change, a coroutine keeps the built share current between
 * signals.
 */
using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Troops;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.CityScene.Buildings;

/// <summary>Updates a building slot from the buildings model.</summary>
public sealed class BuildingMediator : SceneMediator<Building>
{
    /// <summary>For work that started earlier, the scaffold is shown complete.</summary>
    const int BUILD_STARTED_DELTA_TIME_SECONDS = 10;

    static readonly WaitSeconds s_nextLook = new(1);

    Routine? m_work;

    [Inject] public BuildingsModelChangedSignal BuildingsChanged { get; set; }
    [Inject] public PlayerCityModelChangedSignal CityStateChanged { get; set; }
    [Inject] public BuildingLevelChangedSignal BuildingLevelChanged { get; set; }
    [Inject] public TroopDataModelChangedSignal TroopsChanged { get; set; }
    [Inject] public DivinePowersModelUpdatedSignal DivinePowersChanged { get; set; }
    [Inject] public CeremoniesModelUpdatedSignal CeremoniesChanged { get; set; }
    [Inject] public CityResourcesModelChangedSignal CityResourcesChanged { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }
    [Inject] public BuildingsModel Buildings { get; set; }
    [Inject] public BuildingSlotModel BuildingSlotModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public int SlotId => View.SlotId;

    /// <summary>Null for an empty slot.</summary>
    public Resp.Building? Building
    {
        set
        {
            // The first value takes the burning time from the city; a later one that differs from
            // the view sets it to 0. This has to come before Show, because HasChanged compares the
            // record with the type and level that the view still holds.
            View.BurningTimeLeft = View.m_initialized && HasChanged(value) ? 0 : GetBurningTimeLeft();
            View.m_initialized = true;
            if (value == null)
            {
                View.Type = UiBuildingType.Invalid;
                View.ConstructionSite = false;
                View.ConstructionSiteIdle = false;
            }
            else Show(value);
        }
    }

    public override void OnRegister()
    {
        BuildingsChanged.AddListener(OnBuildingsChanged);
        BuildingSlotModel.AddSlot(SlotId, SceneObject);
        TroopsChanged.AddListener(UpdateFeedback);
        DivinePowersChanged.AddListener(UpdateFeedback);
        CeremoniesChanged.AddListener(UpdateFeedback);
        CityResourcesChanged.AddListener(UpdateFeedback);
        GuardiansModelChangedSignal.AddListener(UpdateFeedback);
        CityStateChanged.AddListener(CheckActivateFlames);
        BuildingLevelChanged.AddListener(OnBuildingLevelChanged);
        // The signals report only later changes, so what the models hold already is read once
        // here.
        UpdateBuilding();
        base.OnRegister();
    }

    /// <summary>
    /// Takes back each listener that OnRegister added and the slot's entry in BuildingSlotModel. A
    /// listener left behind would go on writing to the view after the mediator is removed.
    /// </summary>
    public override void OnRemove()
    {
        BuildingLevelChanged.RemoveListener(OnBuildingLevelChanged);
        CityStateChanged.RemoveListener(CheckActivateFlames);
        GuardiansModelChangedSignal.RemoveListener(UpdateFeedback);
        CityResourcesChanged.RemoveListener(UpdateFeedback);
        CeremoniesChanged.RemoveListener(UpdateFeedback);
        DivinePowersChanged.RemoveListener(UpdateFeedback);
        TroopsChanged.RemoveListener(UpdateFeedback);
        BuildingSlotModel.RemoveSlot(SlotId);
        BuildingsChanged.RemoveListener(OnBuildingsChanged);
        base.OnRemove();
    }

    public void UpdateBuilding()
    {
        Building = Buildings.GetBySlotId(SlotId);
        // Comes second because the boost check reads View.Type, which the setter has just
        // assigned.
        UpdateFeedback();
    }

    public void UpdateLockedState(UiBuildingType type) => View.Locked = BuildingDataProvider.IsLocked(type);

    void Show(Resp.Building building)
    {
        View.Type = UiEnumHelper.Convert(building.buildingType);
        // With an undefined state, a running level change decides. Otherwise each state except
        // idle counts as a construction site, demolition included.
        View.ConstructionSite = building.cityBuildingState == Shr.CityBuildingState.CityBuildingState_UNDEFINED
            ? IsChanging(building)
            : building.cityBuildingState != Shr.CityBuildingState.CityBuildingState_IDLE;
        // Work that began 4 seconds ago gives false, 11 seconds ago true. Without a level change
        // the previous value stays.
        if (building.levelChange is { } change) View.ConstructionSiteIdle = ServerTime.CurrentTime - change.startedAt > BUILD_STARTED_DELTA_TIME_SECONDS;
        UpdateLockedState(View.Type);
        // A building at level 0 with work under way is passed on as level 1; without work it stays
        // at 0.
        View.BuildingLevel = building.level == 0 && IsChanging(building) ? 1 : building.level;
        // Each update during work starts a new coroutine, so the previous one is stopped first.
        // Otherwise several would write BuiltShare side by side.
        StopCoroutine(m_work);
        if (IsChanging(building)) m_work = StartCoroutine(FollowWork());
    }

    /// <summary>Updates the height of the walls during building work.</summary>
    IEnumerator FollowWork()
    {
        // The record is read again on each pass, so a changed finish time takes effect within
        // about a second. The loop ends by itself when the slot is empty or the level change is
        // gone.
        while (Buildings.GetBySlotId(SlotId) is { levelChange: { doneAt: > 0 } change } building)
        {
            float done = Share.Of(ServerTime.CurrentTime - change.startedAt, change.doneAt - change.startedAt);
            // Demolition runs the share backwards: when done is 0.3, the view gets 0.7, and the
            // walls sink as the work advances.
            View.BuiltShare = building.cityBuildingState == Shr.CityBuildingState.CityBuildingState_DESTRUCTING ? 1 - done : done;
            yield return s_nextLook;
        }
    }

    public void UpdateFeedback()
    {
        View.IsIdling = BuildingDataProvider.IsIdling(SlotId);
        View.IsProductive = BuildingDataProvider.IsProductive(SlotId);
        View.IsBoosted = ModifierDataProvider.IsBuildingBoostedByGuardiansCityBoost(View.Type);
    }

    /// <summary>
    /// A level change counts as work only with a finish time above 0, so one whose doneAt is 0 is
    /// treated like none.
    /// </summary>
    static bool IsChanging(Resp.Building building) => building.levelChange is { doneAt: > 0 };

    /// <summary>Buildings that were changed since the attack have no flames.</summary>
    bool HasChanged(Resp.Building? building) =>
        building == null || IsChanging(building) || building.level != View.BuildingLevel || UiEnumHelper.Convert(building.buildingType) != View.Type;

    /// <summary>
    /// Zero or negative once the fire is over. The Building setter passes such a value on to the
    /// view, while CheckActivateFlames ignores it.
    /// </summary>
    float GetBurningTimeLeft() => CityDataProvider.PlayerCityBurningUntil - ServerTime.CurrentTime;

    void CheckActivateFlames()
    {
        if (GetBurningTimeLeft() is not (> 0 and var left)) return;
        View.BurningTimeLeft = left;
        View.CheckActivateFlames();
    }

    /// <summary>A changed palace level can unlock this building. A new list does not name removed buildings.</summary>
    void OnBuildingsChanged(List<Resp.Building> buildings, BuildingsModelChangeType change)
    {
        // A change to this slot takes the full path, which also renews the lock in Show. The
        // palace therefore matters only when the slot itself is not in the list.
        if (change == BuildingsModelChangeType.Initialized || buildings.Exists(building => building.slotId == SlotId)) UpdateBuilding();
        else if (buildings.Exists(building => building.buildingType == Shr.BuildingType.BuildingType_PALACE)) UpdateLockedState(View.Type);
    }

    /// <summary>Ignores the signal for new construction sites and removed buildings.</summary>
    void OnBuildingLevelChanged(int slotId)
    {
        // The signal carries only a slot number, so level and state come from the model, which
        // must hold the new values before the signal is sent.
        if (slotId == SlotId && Buildings.GetBySlotId(slotId) is { cityBuildingState: Shr.CityBuildingState.CityBuildingState_IDLE, level: > 0 })
            View.UpgradeCompleted = true;
    }
}
