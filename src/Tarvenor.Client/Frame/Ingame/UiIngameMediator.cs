/*
 * Turns the signals for the inventory, the crafting book and the guardian screen into calls to the
 * view's dialog manager. Each handler settles what its dialog depends on, such as the inventory's
 * context in `UiStateModel` or a feature flag, and then goes through `Open`. The scene listener is
 * separate: it is added in `OnRegister` and only moves the application's status.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.Ingame;

/// Opens the dialogs that everybody may ask for, and notes when the player is in the game.
public sealed class UiIngameMediator : UiMediator<UiIngameMediator, UiIngame>
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiOpenCraftingBookSignal OpenCraftingBookSignal { get; set; }
    [Inject] public UiOpenGuardianScreenSignal OpenGuardianScreenSignal { get; set; }

    IUiDialogManager? DialogManager => ((IUiIngame)View).DialogManager;

    public override void OnRegister()
    {
        base.OnRegister();
        AddListener(SceneSwitchedSignal, NoteThatThePlayerIsInTheGame);
    }

    protected override void NotifyAddListeners()
    {
        OpenInventorySignal.AddListener(OpenInventory);
        OpenCraftingBookSignal.AddListener(OpenCraftingBook);
        OpenGuardianScreenSignal.AddListener(OpenGuardianScreen);
    }

    /// <summary>
    /// Must mirror `NotifyAddListeners` method for method, or a listener left behind would still
    /// open its dialog.
    /// </summary>
    protected override void NotifyRemoveListeners()
    {
        OpenInventorySignal.RemoveListener(OpenInventory);
        OpenCraftingBookSignal.RemoveListener(OpenCraftingBook);
        OpenGuardianScreenSignal.RemoveListener(OpenGuardianScreen);
    }

    void NoteThatThePlayerIsInTheGame()
    {
        // Without full connectivity the status stays as it was, although the scene has switched.
        if (ApplicationModel.IsFullConnectivity) ApplicationModel.ApplicationStatus = ApplicationModel.ApplicationStatusType.InGame;
    }

    void OpenInventory(UiInventoryContext context, UiResourceType resource, bool deselectOnClose, int requiredAmount)
    {
        // Stored before `Open`, because the dialog manager is given only the dialog's type.
        StateModel.InventoryContext = context;
        StateModel.AddInventoryResource(resource, requiredAmount);
        StateModel.DeselectEntityOnInventoryClose = deselectOnClose;
        Open(DialogType.Inventory);
    }

    void OpenCraftingBook() => Open(DialogType.CraftingBook);
    /// <summary>
    /// The flag is read at each request, so a change takes effect the next time the screen is
    /// opened.
    /// </summary>
    void OpenGuardianScreen(UiGuardianTabType tab) => Open(FeatureFlagDataProvider.IsCraftingEnabled() ? DialogType.Guardian : DialogType.Guardian3DView);
    /// <summary>
    /// Closes the other dialogs. Without a dialog manager the request is dropped.
    /// </summary>
    void Open(DialogType type) => DialogManager?.OpenByType(type, closeOthers: true, overrideAddToHistory: false);
}
