using Tarvenor.CityScene.Buildings;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Framework.Selections;

/// The player's selection. This part: in the city.
public sealed partial class UiSelectionModel : TvModel, IUiSelectionModel, IPostConstruct
{
    public const int INVALID_SLOT_ID = -1;

    readonly Dictionary<UiSelectionMode, ISelectionMode> m_selectionModes = [];
    readonly List<int> m_selectedBuildingSlotHistory = new(4);
    ISelectionMode? m_currentMode;
    UiSelectionMode m_uiSelectionMode;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public UiSelectedBuildingChangedSignal SelectedBuildingChanged { get; set; }
    [Inject] public LogoutPlayerSignal LogoutSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }

    public SceneObject? Scenode { get => field.OrNone(); private set; }
    public PointOfInterestType SelectedPointOfInterestType { get; private set; }
    public bool IsValidSlot => BuildingSlotId != INVALID_SLOT_ID;
    public UiBuildingType BuildingType => BuildingDataProvider.GetType(BuildingSlotId);
    public int BuildingLevel => BuildingDataProvider.GetLevel(BuildingSlotId);
    public bool IsInMoveMode => m_uiSelectionMode == UiSelectionMode.Move;

    /// The parade ground has no slot, so it stays selected when this becomes invalid.
    public int BuildingSlotId
    {
        get;
        set
        {
            if (value != INVALID_SLOT_ID) SelectedPointOfInterestType = PointOfInterestType.Building;
            else if (IsValidSlot) SelectedPointOfInterestType = PointOfInterestType.None;
            field = value;
        }
    } = INVALID_SLOT_ID;

    public void PostConstruct()
    {
        AddMode(UiSelectionMode.Default, new SelectBuildingMode());
        AddMode(UiSelectionMode.Move, new MoveBuildingMode());
        SetSelectionMode(UiSelectionMode.Default);
        LogoutSignal.AddListener(LetGo);
        SwitchSceneSignal.AddListener(_ =>
        {
            LetGo();
            ResetSelections();
        });
        AllDialogsClosedSignal.AddListener(ResetSelections);
    }

    /// Also clears the selection, so that the next tap on the same object selects it.
    public void SetSelectionMode(UiSelectionMode mode)
    {
        if (!m_selectionModes.TryGetValue(mode, out var next)) return;
        if (next != m_currentMode)
        {
            m_currentMode?.Exit();
            m_currentMode = next;
            next.Enter();
        }
        m_uiSelectionMode = mode;
        BuildingSlotId = INVALID_SLOT_ID;
        Scenode = null;
    }

    public void NotifyScenodePicked(SceneObject? scenode, BuildingPickMode pickMode)
    {
        if (scenode == Scenode && !IsInMoveMode) scenode = null;
        Deselect(scenode);
        Scenode = scenode;
        var point = scenode?.GetInParents<CityPointOfInterest>(inactive: true);            // while the player is on the map, the city sleeps
        if (point == null) m_selectedBuildingSlotHistory.Clear();
        else if (point is Building building) Select(building.SlotId, PointOfInterestType.Building, pickMode);
        else Select(INVALID_SLOT_ID, PointOfInterestType.ParadeGround, pickMode);
    }

    public void NotifySelectedBuildingChanged(int slotId)
    {
        BuildingSlotId = slotId;
        SelectedBuildingChanged.Dispatch(slotId);
    }

    public void PushCurrentSlotToRequirementsStack()
    {
        if (SelectedPointOfInterestType != PointOfInterestType.Building) return;
        m_selectedBuildingSlotHistory.Remove(BuildingSlotId);
        m_selectedBuildingSlotHistory.Add(BuildingSlotId);
    }

    public int PeekRequirementsStack() => m_selectedBuildingSlotHistory is [.., var newest] ? newest : INVALID_SLOT_ID;

    public int PopRequirementsStack()
    {
        if (m_selectedBuildingSlotHistory is not [.., var newest]) return 0;
        m_selectedBuildingSlotHistory.RemoveAt(m_selectedBuildingSlotHistory.Count - 1);
        return newest;
    }

    void AddMode(UiSelectionMode mode, ISelectionMode handler)
    {
        InjectionBinder.Inject(handler);
        m_selectionModes[mode] = handler;
    }

    void Select(int slotId, PointOfInterestType type, BuildingPickMode pickMode)
    {
        BuildingSlotId = slotId;
        SelectedPointOfInterestType = type;
        m_currentMode!.HandlePointOfInteresetSelected(slotId, type, pickMode);
    }

    /// Does nothing if another building is selected next: the open screens then switch to that one.
    void Deselect(SceneObject? next)
    {
        var old = SelectedPointOfInterestType;
        if (old != PointOfInterestType.ParadeGround && (old != PointOfInterestType.Building || next != null)) return;
        BuildingSlotId = INVALID_SLOT_ID;
        SelectedPointOfInterestType = PointOfInterestType.None;
        m_currentMode!.HandlePointOfInterestDeselected(old);
    }

    void LetGo()
    {
        if (IsInMoveMode) SetSelectionMode(UiSelectionMode.Default);
        NotifyScenodePicked(null, BuildingPickMode.OpenDefaultDialog);
    }
}
