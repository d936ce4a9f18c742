/*
 * Runs the random teleport from the click to the jump on the world map. OnTeleport starts the
 * fade-out and the server order together, and both lead to ArriveWhenReady, which goes on only
 * when a location has arrived and no fade is playing. It then closes the dialogs and puts a camera
 * task into the model, to be run at once on the map or kept there while the scene switches to it.
 * A failed order takes back m_confirmedTeleportation and fades the screen in again.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Teleports;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Teleports;

/// <summary>Moves the city to a tile that the server chooses, for the obelisk's energy. The screen is faded out while the camera jumps there.</summary>
public sealed class UiRandomTeleportDialog : UiTeleportDialogBase
{
    [Authored] public CostPart m_energy;
    [Authored] public UiButton m_cancelButton, m_teleportButton, m_getEnergyButton;
    [Authored] public Animator[] m_buttonFlashAnimators = [];

    /// <summary>
    /// True from the arrival of a new location until ArriveWhenReady has used it.
    /// </summary>
    bool m_isAnswered;

    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public TeleportModel TeleportModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }

    static IObeliskDataProvider Obelisk => Data.ObeliskDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_confirmedTeleportation) return;       // The energy is spent while the screen is still fading out.
        m_energy.Show(Obelisk.GetRandomTeleportCost(), (long)Obelisk.GetAvailableEnergy());
        m_teleportButton.SceneObject.SetActive(Obelisk.IsReadyForRandomTeleport());
        m_getEnergyButton.SceneObject.SetActive(!Obelisk.IsReadyForRandomTeleport());
    }

    protected override bool OnTeleportCanceled(UiButton button)
    {
        OverlayStack?.Close(OverlayType.RandomTeleport, immediate: false);
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_cancelButton.SetClickCallback(OnTeleportCanceled);
        m_teleportButton.SetClickCallback(OnTeleport);
        m_teleportButton.SetOrder(TeleportOrders.Key);
        m_getEnergyButton.SetClickCallback(OnGetEnergy);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.AddFlashAnimator(animator);
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    bool OnGetEnergy(UiButton button)
    {
        OnTeleportCanceled(button);
        OpenInventorySignal.Dispatch(UiInventoryContext.ResourceRequired, UiResourceType.Energy, false, Obelisk.GetRandomTeleportCost());
        return true;
    }

    /// <summary>The order's callbacks run even if the overlay is closed meanwhile, so the screen cannot stay dark.</summary>
    bool OnTeleport(UiButton button)
    {
        // Checked again on the click, since readiness can have changed since the last update.
        if (!Obelisk.IsReadyForRandomTeleport()) return false;
        // Clears the last location, so that OnAnswered can take a location it finds as the result
        // of this order.
        TeleportModel.ResetNewRandomTeleportLocation();
        m_isAnswered = false;
        m_confirmedTeleportation = true;
        if (UiManagerExists) UiManager.FadeOut(ArriveWhenReady, abortRunningFade: true);
        Orders.ToRandomTile(OnAnswered, _ => OnFailed());
        return true;
    }

    void OnAnswered()
    {
        // An answer without a new location counts as a failure.
        m_isAnswered = Data.TeleportDataProvider.HasNewRandomTeleportLocation();
        if (m_isAnswered) ArriveWhenReady();
        else OnFailed();
    }

    void OnFailed()
    {
        m_confirmedTeleportation = false;
        if (UiManagerExists) UiManager.FadeIn(null, abortRunningFade: true);
    }

    /// <summary>Waits for both the answer and the end of the fade.</summary>
    void ArriveWhenReady()
    {
        // If the answer comes during the fade, this returns and the end of the fade calls again.
        // If the fade ends first, the flag is still false and OnAnswered calls again.
        if (!m_isAnswered || Framework.Views.UiManager.IsCameraFadePlaying) return;
        // Cleared so that a further call returns above and the move is not carried out twice.
        m_isAnswered = false;
        ConfirmTeleportation();
        GameSounds.Play(m_teleportSound);
        OverlayStack?.Close(OverlayType.RandomTeleport, immediate: true);
        DialogManager?.CloseAll(immediate: true);
        // Stored before the signal below, which carries no task itself.
        AutomatedTaskManagerModel.Task = AutomatedTaskManagerModel.CreateRandomTeleportSequence(TeleportModel.NewRandomTeleportLocation);
        if (ApplicationModel.OnMap)
        {
            RunAutomatedTasksSignal.Dispatch();
            return;
        }
        // The screen is already dark, so the scene change needs no camera fade of its own.
        ApplicationModel.IgnoreCameraFadeForNextSceneTransition = true;
        SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
    }
}
