/*
 * Shows the available worlds and starts a new city in the one that the player confirms.
 * AddListeners requests the worlds, and each change of the model marks the view dirty.
 * UpdateContent refills the list from the model. A clicked entry calls
 * OpenNewWorldConfirmationDialog, and the confirmation stores the world's id and logs the player
 * out.
 */
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Frame.WorldSelection.WorldSelectionModel;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>Lists worlds in which the player has no city. Selecting one starts a new city there.</summary>
public sealed class UiNewWorldSelectionDialog : UiServerDrivenView
{
    [Authored] public UiList m_worldList;
    [Authored] public SceneObject m_emptyScreen;

    [Inject] public IWorldSelectionService WorldSelectionService { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }
    [Inject] public WorldSelectionModelChangedSignal ModelChanged { get; set; }
    [Inject] public LogoutPlayerSignal LogoutSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var worlds = Enumerable.Range(0, WorldSelectionModel.GetAvailableWorldCount()).Select(WorldSelectionModel.GetAvailableWorldEntry).ToList();
        // Recommended worlds come first, then lower numbers: a recommended 9 precedes a 4 that is
        // not recommended, but follows a recommended 5.
        worlds.Sort(WorldEntriesComparison);
        m_emptyScreen.SetActive(worlds.Count == 0);
        m_worldList.BeginRefill();
        foreach (var world in worlds) ((UiNewWorldSelectionListEntry)m_worldList.AddEntry()).Set(this, world);
        m_worldList.EndRefill();
    }

    public void OpenNewWorldConfirmationDialog(WorldEntry world)
    {
        // Without a message box nothing happens, and the player stays in the present world.
        MessageBox?.ShowConfirmWorldStartNewWorld(world.worldDisplayName, _ => OnStartNewWorldConfirm(world.worldId));
    }

    /// <summary>Recommended worlds first.</summary>
    internal static int WorldEntriesComparison(WorldEntry x, WorldEntry y) =>
        (y.isRecommended, x.worldNumericId).CompareTo((x.isRecommended, y.worldNumericId));

    protected override void AddListeners()
    {
        base.AddListeners();
        ModelChanged.AddListener(OnModelChanged);
        // The request follows the subscription, so that even an immediate answer is noticed.
        WorldSelectionService.GetAvailableWorlds();
    }

    protected override void RemoveListeners()
    {
        ModelChanged.RemoveListener(OnModelChanged);
        base.RemoveListeners();
    }

    bool OnStartNewWorldConfirm(string worldId)
    {
        // Stored before the signal goes out, so that listeners of the logout already find the new
        // world.
        TvPlayerPrefs.HostToConnect = worldId;
        LogoutSignal.Dispatch();
        return true;
    }

    void OnModelChanged() => NotifyDirty();
}
