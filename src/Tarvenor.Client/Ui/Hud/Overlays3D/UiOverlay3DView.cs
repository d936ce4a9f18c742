using Tarvenor.Frame.Application;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// What floats over the buildings of the city: a timer over each work, and a lock at what the palace does not allow yet.
public sealed class UiOverlay3DView : UiView
{
    const float FADE_SECONDS = 0.2f;

    readonly Dictionary<int, UiOverlay3DMarker> m_visibleProgressElements = [], m_visibleLockSymbols = [], m_helpRequests = [];

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public BuildingsModel Buildings { get; set; }
    [Inject] public BuildingSlotModel BuildingSlotModel { get; set; }
    [Inject] public BuildingsModelChangedSignal BuildingsChanged { get; set; }
    [Inject] public HelpRequestsModelUpdatedSignal HelpRequestsChanged { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChangedSignal { get; set; }

    /// Around all markers. They make room for dialogs.
    [Authored] public CanvasGroup m_markers;
    [Authored] public UiOverlay3DMarker m_progressTemplate, m_lockSymbolTemplate, m_helpRequestsTemplate;

    bool m_isDialogOpen;

    public override void PostConstruct()
    {
        base.PostConstruct();
        BuildingsChanged.AddListener(OnBuildingsChanged);
        HelpRequestsChanged.AddListener(OnHelpRequestsChanged);
        SwitchSceneSignal.AddListener(OnSceneSwitch);
        SceneSwitchedSignal.AddListener(Rebuild);
        OpenedDialogChangedSignal.AddListener(OnOpenedDialogChanged);
        Rebuild();
    }

    protected override void PreDestruct()
    {
        BuildingsChanged.RemoveListener(OnBuildingsChanged);
        HelpRequestsChanged.RemoveListener(OnHelpRequestsChanged);
        SwitchSceneSignal.RemoveListener(OnSceneSwitch);
        SceneSwitchedSignal.RemoveListener(Rebuild);
        OpenedDialogChangedSignal.RemoveListener(OnOpenedDialogChanged);
    }

    protected override void OnFrame()
    {
        float aim = m_isDialogOpen ? 0 : 1;
        if (m_markers.Alpha == aim) return;
        m_markers.Alpha += Math.Clamp(aim - m_markers.Alpha, -Time.Delta / FADE_SECONDS, Time.Delta / FADE_SECONDS);
        m_markers.SceneObject.SetActive(m_markers.Alpha > 0);
    }

    void OnSceneSwitch(string scene) => DestroyAll();

    void Rebuild()
    {
        DestroyAll();
        UpdateView(initializing: true);
    }

    /// One change can concern many buildings: the palace decides what is locked.
    void OnBuildingsChanged(List<Resp.Building> buildings, BuildingsModelChangeType changeType) => UpdateView(initializing: false);

    void OnHelpRequestsChanged() => UpdateView(initializing: false);

    void OnOpenedDialogChanged(DialogType type) => m_isDialogOpen = type != DialogType.Invalid;

    void UpdateView(bool initializing)
    {
        if (!ApplicationModel.InsideCity || ApplicationModel.InSceneTransition) return;
        int embassy = Data.HelpRequestsDataProvider.GetIncomingHelpRequestCount() > 0 ? Data.BuildingDataProvider.GetSlotId(UiBuildingType.Embassy) : -1;
        foreach (int slot in BuildingSlotModel.GetSlotIds())
        {
            var type = Data.BuildingDataProvider.GetType(slot);
            Show(m_visibleProgressElements, m_progressTemplate, slot, Buildings.GetBySlotId(slot)?.levelChange is { doneAt: > 0 }, initializing);
            Show(m_visibleLockSymbols, m_lockSymbolTemplate, slot, Data.BuildingDataProvider.IsMandatoryBuilding(type) && Data.BuildingDataProvider.IsLocked(type), initializing);
            Show(m_helpRequests, m_helpRequestsTemplate, slot, slot == embassy && Data.BuildingDataProvider.GetStatus(slot) == UiBuildingState.Idle, initializing);
        }
    }

    void Show(Dictionary<int, UiOverlay3DMarker> markers, UiOverlay3DMarker template, int slot, bool isWanted, bool initializing)
    {
        if (markers.ContainsKey(slot) == isWanted) return;
        if (!isWanted)
        {
            markers.Remove(slot, out var old);
            old!.Remove();
            return;
        }
        var marker = markers[slot] = UiBehaviour.CloneScenode(template);
        marker.Get<UiRoundBuildingProgress>()?.SetSlotId(slot);
        marker.Open(BuildingSlotModel.GetBuilding(slot)!, initializing);
    }

    void DestroyAll()
    {
        foreach (var marker in m_visibleProgressElements.Values.Concat(m_visibleLockSymbols.Values).Concat(m_helpRequests.Values)) Life.Destroy(marker.SceneObject);
        m_visibleProgressElements.Clear();
        m_visibleLockSymbols.Clear();
        m_helpRequests.Clear();
    }
}
