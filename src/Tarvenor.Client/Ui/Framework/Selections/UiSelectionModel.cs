/*
 * Owns the selection in the city: the slot, the kind of object and its Scenode. A tap enters at
 * NotifyScenodePicked and runs through Pick, which lets go of the old object, stores the new one
 * and hands it to the current ISelectionMode; the modes send the signals or move the building.
 * PostConstruct must run first, as it registers the modes and enters the default one. Methods that
 * select from code call EndMove first, because leaving the move mode clears the selection.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The player's selection. This part: in the city.</summary>
public sealed partial class UiSelectionModel : TvModel, IUiSelectionModel, IPostConstruct
{
    public const int INVALID_SLOT_ID = -1;

    readonly Dictionary<UiSelectionMode, ISelectionMode> m_selectionModes = [];
    /// <summary>
    /// Slots to return to, the newest last and each at most once. Picking something that is not a
    /// point of interest, or nothing, empties it.
    /// </summary>
    readonly List<int> m_selectedBuildingSlotHistory = new(4);
    int m_buildingSlotId = INVALID_SLOT_ID;
    ISelectionMode? m_currentMode;
    UiSelectionMode m_uiSelectionMode;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public BuildingSlotModel Slots { get; set; }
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

    /// <summary>Who names a building for the next screen ends a move.</summary>
    public int BuildingSlotId
    {
        get => m_buildingSlotId;
        set
        {
            // Must come before SetSlot: ending a move resets the slot to INVALID_SLOT_ID and would
            // wipe out the new value.
            EndMove();
            SetSlot(value);
        }
    }

    public void PostConstruct()
    {
        // The modes are created with new, so AddMode injects their properties. Both must be
        // registered before SetSelectionMode, which ignores unknown modes and would leave
        // m_currentMode null.
        AddMode(UiSelectionMode.Default, new SelectBuildingMode());
        AddMode(UiSelectionMode.Move, new MoveBuildingMode());
        SetSelectionMode(UiSelectionMode.Default);
        LogoutSignal.AddListener(Deselect);
        SwitchSceneSignal.AddListener(_ =>
        {
            Deselect();
            ResetSelections();
        });
        AllDialogsClosedSignal.AddListener(OnAllDialogsClosed);
    }

    /// <summary>Also clears the selection, so that the next tap on the same object selects it.</summary>
    public void SetSelectionMode(UiSelectionMode mode)
    {
        if (!m_selectionModes.TryGetValue(mode, out var next)) return;
        if (next != m_currentMode)
        {
            // Exit runs while slot, type and Scenode still describe the old selection, because the
            // modes read them there. They are cleared further down, even if the mode stays the
            // same.
            m_currentMode?.Exit();
            m_currentMode = next;
            next.Enter();
        }
        m_uiSelectionMode = mode;
        SetSlot(INVALID_SLOT_ID);
        // SetSlot leaves the type alone when no slot was selected, so the parade ground has to be
        // cleared here.
        SelectedPointOfInterestType = PointOfInterestType.None;
        Scenode = null;
    }

    /// <summary>
    /// A second tap on the selected object deselects it. In move mode it is passed on instead,
    /// since MoveBuildingMode takes the same place as a cancel.
    /// </summary>
    public void NotifyScenodePicked(SceneObject? scenode, BuildingPickMode pickMode) =>
        Pick(scenode == Scenode && !IsInMoveMode ? null : scenode, pickMode);

    public bool SelectSlot(int slotId)
    {
        if (Slots.GetSlot(slotId) is not { } place) return false;
        // Runs before the comparison because it clears the slot: if slot 5 was tapped during a
        // move, it is picked anew here. Without a move, a slot that is already selected stays as
        // it is and no signal is sent.
        EndMove();
        if (slotId != BuildingSlotId) Pick(place, BuildingPickMode.DoNothing);
        return true;
    }

    public void Deselect()
    {
        EndMove();
        Pick(null, BuildingPickMode.DoNothing);
    }

    /// <summary>
    /// Unlike the BuildingSlotId setter, this leaves a move running and tells listeners about the
    /// slot.
    /// </summary>
    public void NotifySelectedBuildingChanged(int slotId)
    {
        SetSlot(slotId);
        SelectedBuildingChanged.Dispatch(slotId);
    }

    public void PushCurrentSlotToRequirementsStack()
    {
        if (SelectedPointOfInterestType != PointOfInterestType.Building) return;
        // Removing first moves a known slot to the end: pushing 3 onto 3, 5 gives 5, 3.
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

    /// <summary>In the city, only a screen that is open can be about something on the map.</summary>
    void OnAllDialogsClosed()
    {
        ResetSelections();
        if (ApplicationModel.InsideCity) ClearSelectedEntity();
    }

    void AddMode(UiSelectionMode mode, ISelectionMode handler)
    {
        InjectionBinder.Inject(handler);
        m_selectionModes[mode] = handler;
    }

    /// <summary>The parade ground has no slot, so it stays selected when this becomes invalid.</summary>
    void SetSlot(int slotId)
    {
        // IsValidSlot in the next test still refers to the old slot, so m_buildingSlotId is
        // assigned last.
        if (slotId != INVALID_SLOT_ID) SelectedPointOfInterestType = PointOfInterestType.Building;
        else if (IsValidSlot) SelectedPointOfInterestType = PointOfInterestType.None;
        m_buildingSlotId = slotId;
    }

    void EndMove()
    {
        if (IsInMoveMode) SetSelectionMode(UiSelectionMode.Default);
    }

    void Pick(SceneObject? scenode, BuildingPickMode pickMode)
    {
        // Comes before the new Scenode is stored, because MoveBuildingMode sends the old one with
        // its deselection signal.
        LetGo(scenode);
        Scenode = scenode;
        var point = scenode?.GetInParents<CityPointOfInterest>(inactive: true);            // while the player is on the map, the city sleeps
        if (point == null) m_selectedBuildingSlotHistory.Clear();
        else if (point is Building building) Select(building.SlotId, PointOfInterestType.Building, pickMode);
        else Select(INVALID_SLOT_ID, PointOfInterestType.ParadeGround, pickMode);
    }

    void Select(int slotId, PointOfInterestType type, BuildingPickMode pickMode)
    {
        SetSlot(slotId);
        SelectedPointOfInterestType = type;
        // Called last, since the mode may finish a move and clear the selection; assigning slot or
        // type after it would bring back the old values.
        m_currentMode!.HandlePointOfInteresetSelected(slotId, type, pickMode);
    }

    /// <summary>Does nothing if another building is selected next: the open screens then switch to that one.</summary>
    void LetGo(SceneObject? next)
    {
        // Kept for the handler, as the lines below overwrite the type. The parade ground is let go
        // whatever comes next, a building only if next is null.
        var old = SelectedPointOfInterestType;
        if (old != PointOfInterestType.ParadeGround && (old != PointOfInterestType.Building || next != null)) return;
        SetSlot(INVALID_SLOT_ID);
        SelectedPointOfInterestType = PointOfInterestType.None;
        m_currentMode!.HandlePointOfInterestDeselected(old);
    }
}
