using Tarvenor.Model.Marches;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Sends the march that was set up. The questions before it are the same for all kinds of march; each kind has its own request.</summary>
public abstract class MarchSetupLaunchBehaviourBase : UiView
{
    /// <summary>Counts the openings of the screen, so that a late answer cannot close a later one.</summary>
    int m_opening;
    Action<bool>? m_marchSentCallback;

    [Inject] public MarchOrders Orders { get; set; }

    /// <summary>Belongs to the explanation of the march.</summary>
    [Authored] public SceneObject? m_hintTooltipContent;

    protected UiMarchSetupViewModel ViewModel { get; private set; }
    protected static UiStateModel State => Data.StateModel;

    public virtual bool UsesStaminaButton => ViewModel.IsStaminaRequired;
    public virtual string GetLocalizedStartLabel() => UiTextTools.Localize("base.setuparmy.start_march");
    public virtual SceneObject? GetToolTipExtraContent() => m_hintTooltipContent;

    /// <param name="marchSentCallback">Is told whether the march has set out.</param>
    public void Initialize(UiMarchSetupViewModel viewModel, Action<bool> marchSentCallback)
    {
        m_opening++;
        (ViewModel, m_marchSentCallback) = (viewModel, marchSentCallback);
        AddListeners();
    }

    public void Dispose()
    {
        m_opening++;
        m_marchSentCallback = null;
        RemoveListeners();
    }

    /// <summary>Returns false if something speaks against the march. The player has then been told, or asked.</summary>
    public bool StartMarchTriggered()
    {
        if (m_marchSentCallback == null || !ViewModel.HasAnyTroop || ViewModel.IsStaminaRequired && ViewModel.GetStaminaCosts() < 0) return false;
        if (ViewModel.IsTargetShielded) MessageBoxTools.ShowAttackForeignShieldActiveWarning();
        else if (UsesStaminaButton && !State.IsAffordable(UiResourceType.Stamina)) MessageBoxTools.ShowMissingStamina();
        else if (Data.ExtendedMarchDataProvider.IsMarchCountMaxReached()) MessageBoxTools.ShowMarchLimitReached();
        else if (ViewModel.IsHostileMarch && Data.CityDataProvider.PlayerShieldActive && !State.ShieldLossConfirmed)
            MessageBoxTools.ShowAttackShieldActiveWarning(_ => StartMarchTriggered(), State);
        else
        {
            StartMarchPreConditionsChecked();
            return true;
        }
        return false;
    }

    protected abstract void StartMarchPreConditionsChecked();
    protected virtual void AddListeners() { }
    protected virtual void RemoveListeners() { }

    /// <summary>A fault of the server's program, which is not shown to the player, bears the number of `None`.</summary>
    protected virtual bool ClosesAfter(UiMarchErrorType error) => error != UiMarchErrorType.None && Enum.IsDefined(error);

    /// <summary>Closes the screen once the server has accepted the march, or if the same march would be refused again.</summary>
    protected void Send(Action<IMarchService> send)
    {
        int opening = m_opening;
        Orders.Send(send, done: () =>
        {
            if (opening == m_opening) OnAccepted();
        }, failed: failure =>
        {
            if (opening == m_opening) InformMarchSentFail(closeDialog: failure.Error is { } error && ClosesAfter((UiMarchErrorType)error.errorCode));
        });
    }

    protected virtual void OnAccepted() => InformMarchSentSuccess(closeDialog: true, goBack: false);

    /// <summary>A new map each time, because the request may be made some frames later.</summary>
    protected Dictionary<Shr.TroopId, int> AppliedTroops()
    {
        Dictionary<Shr.TroopId, int> troops = [];
        ViewModel.GetAllTroops(troops);
        return troops;
    }

    /// <summary>-1 for none.</summary>
    protected long AppliedGuardianUniqueId() =>
        ViewModel.GetCurrentGuardian() is { Length: > 0 } guardian ? Data.GuardianDataProvider.GetUniqueIdOwn(guardian) : -1;

    protected void InformMarchSentSuccess(bool closeDialog, bool goBack)
    {
        m_marchSentCallback?.Invoke(true);
        if (goBack) DialogManager?.GoBack();
        else if (closeDialog) CloseDialog();
    }

    /// <summary>The player has already been told why.</summary>
    protected void InformMarchSentFail(bool closeDialog)
    {
        m_marchSentCallback?.Invoke(false);
        if (closeDialog) CloseDialog();
    }

    protected static void CloseDialog() => DialogManager?.CloseCurrent(DialogType.MarchSetup);
}
