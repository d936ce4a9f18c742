/*
 * Shows the worlds where the player already has a city and switches to the one that the player
 * confirms. AddListeners requests them, and a change of the model marks the view dirty.
 * UpdateContent puts the current world into its own entry and the others into the list, followed
 * by a button for new worlds. Entries call back into SwitchToWorld or OpenNewWorldDialog when
 * clicked.
 */
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Frame.WorldSelection.WorldSelectionModel;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>Lists the worlds in which the player has a city. Selecting one restarts the game there.</summary>
public sealed class UiWorldSelectionDialog : UiServerDrivenView
{
    [Authored] public UiList m_worldList;
    [Authored] public UiWorldSelectionListEntry m_currentWorld;

    [Inject] public IWorldSelectionService WorldSelectionService { get; set; }
    [Inject] public WorldSelectionModel WorldSelectionModel { get; set; }
    [Inject] public WorldSelectionModelChangedSignal ModelChanged { get; set; }
    [Inject] public LogoutPlayerSignal LogoutSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var worlds = Enumerable.Range(0, WorldSelectionModel.GetRegisteredWorldCount()).Select(WorldSelectionModel.GetRegisteredWorldEntry).ToList();
        // Level 30 with power 5 precedes level 29 with power 900. Power only decides between equal
        // levels, and the lower world number between equal powers.
        worlds.Sort(WorldEntriesComparison);
        m_worldList.BeginRefill();
        foreach (var world in worlds)
        {
            // The current world is left out of the list because it has an entry of its own. If no
            // registered world matches, that entry is not touched and stays as it was.
            if (world.worldId == WorldSelectionModel.CurrentWorld.worldId) UpdateCurrentWorld(world);
            else ((UiWorldSelectionListEntry)m_worldList.AddEntry()).Set(this, world);
        }
        ((UiWorldSelectionListEntry)m_worldList.AddEntry()).SetAsNewWorldButton(this);
        m_worldList.EndRefill();
    }

    public void SwitchToWorld(WorldEntry world)
    {
        MessageBox?.ShowConfirmWorldSwitch(world.worldDisplayName, _ => OnWorldSwitchConfirm(world.worldId));
    }

    public void OpenNewWorldDialog() => DialogType.NewWorldSelection.OpenDialog(closeOthers: true);

    /// <summary>Sorted by palace level and power, highest first.</summary>
    internal static int WorldEntriesComparison(WorldEntry x, WorldEntry y) =>
        (y.palaceLevel, y.power, x.worldNumericId).CompareTo((x.palaceLevel, x.power, y.worldNumericId));

    protected override void AddListeners()
    {
        base.AddListeners();
        ModelChanged.AddListener(OnModelChanged);
        WorldSelectionService.GetRegisteredWorlds();
    }

    protected override void RemoveListeners()
    {
        ModelChanged.RemoveListener(OnModelChanged);
        base.RemoveListeners();
    }

    void UpdateCurrentWorld(WorldEntry world)
    {
        m_currentWorld.SceneObject.SetActive(true);
        // Set must come first. It marks the entry as not current and fixes the globe, and
        // SetAsCurrent then reverses both.
        m_currentWorld.Set(this, world);
        m_currentWorld.SetAsCurrent();
    }

    bool OnWorldSwitchConfirm(string worldId)
    {
        // The logout must come second, so that its listeners already find the chosen world.
        TvPlayerPrefs.HostToConnect = worldId;
        LogoutSignal.Dispatch();
        return true;
    }

    void OnModelChanged() => NotifyDirty();
}
