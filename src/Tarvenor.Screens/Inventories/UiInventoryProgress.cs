using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Items;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Items;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Shows the work that speed-ups shorten, with a button to finish it for free in its last minutes.</summary>
public sealed class UiInventoryProgress : UiServerDrivenView, ISpeedUpProgress
{
    HurriedWork? m_work;

    [Inject] public UiUseItemSignal UseItemSignal { get; set; }
    [Inject] public CeremonyOrders CeremonyOrders { get; set; }

    [Authored] public UiDialog m_inventoryDialog;
    [Authored] public Text m_name, m_amount, m_timeUntilFree;
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public UiButton m_btFree;
    [Authored] public SceneObject m_freeContainer, m_waitingForFreeContainer;

    /// <summary>Raised when the number of remaining seconds has changed.</summary>
    public event Action? Changed;

    /// <summary>The building that is worked on, or -1.</summary>
    public int Slot => m_work?.Slot ?? UiSelectionModel.INVALID_SLOT_ID;
    /// <summary>-1 before the first update.</summary>
    public int RemainingSecondsTotal { get; private set; } = -1;
    /// <summary>Below 1 when the work can be finished for free.</summary>
    public int RemainingSecondsUntilFree { get; private set; } = -1;
    /// <summary>Whether this kind of work can be finished for free in its last minutes.</summary>
    public static bool CanUseFree => FreeWindow > 0;

    static UiInventoryContext Context => Data.StateModel.InventoryContext;
    static bool IsCeremony => Context == UiInventoryContext.SpeedUpCeremony;

    static long FreeWindow => IsCeremony ? Data.CeremoniesDataProvider.GetFreeSpeedUpTime()
        : Data.ItemsDataProvider.CanUseFreeSpeedup(Context) ? Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs() : 0;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // The target is fixed while the inventory is open, so that no item is used on the next work by mistake.
        m_work ??= HurriedWork.Find(Data, SelectionModel);
        m_name.Value = m_work.Name;
        m_amount.Value = m_work.Amount > 0 ? UiTextTools.FormatTroopAmount(m_work.Amount) : "";
        RemainingSecondsTotal = -1;
        UpdateRemainingSeconds(m_work);
        base.UpdateContent(updateType);
    }

    /// <summary>Marks in the bar the time that items would save. 0 removes the mark.</summary>
    public void ShowSaving(long seconds) => m_progressBar.m_bar.Added = (1 - m_progressBar.m_bar.Value) * Rules.Share.Of(seconds, RemainingSecondsTotal);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btFree.m_clickPositive = GameSound.FreeFinish;
        m_btFree.SetClickCallback(OnBtFreeFinish);
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.GuardianData);
    }

    protected override void OnDisabled()
    {
        m_work = null;
        RemainingSecondsTotal = -1;
        RemainingSecondsUntilFree = -1;
        base.OnDisabled();
    }

    /// <summary>Waits for the first `UpdateContent`: before it, a remaining time of 0 does not mean that the work is done.</summary>
    protected override void OnFrame()
    {
        if (m_work != null && m_inventoryDialog.IsOpen) UpdateRemainingSeconds(m_work);
    }

    void UpdateRemainingSeconds(HurriedWork work)
    {
        int remaining = (int)Math.Clamp(work.Rest(), 0, int.MaxValue);
        m_progressBar.ShowWork(remaining, work.Progress());
        if (remaining != RemainingSecondsTotal)
        {
            (RemainingSecondsTotal, RemainingSecondsUntilFree) = (remaining, remaining - (int)FreeWindow);
            m_btFree.SetOrder(IsCeremony ? CeremonyOrders.KeyOf(work.CeremonyId) : ItemOrders.KeyOfFreeFinish(Context, work.Slot));
            UpdateFreeFinishTime();
            Changed?.Invoke();
        }
    }

    void UpdateFreeFinishTime()
    {
        bool isFree = CanUseFree && RemainingSecondsUntilFree <= 0;
        m_freeContainer.SetActive(isFree);
        m_waitingForFreeContainer.SetActive(CanUseFree && !isFree);
        m_timeUntilFree.Value = UiTextTools.FormatRemainingTime(RemainingSecondsUntilFree, twoParts: true);
        m_progressBar.SetColor(isFree ? UiGenericProgressBar.Color.CanInstantFinish
            : Context == UiInventoryContext.ResurrectGuardian ? UiGenericProgressBar.Color.GuardianResurrect
            : UiGenericProgressBar.Color.CanBuySpeedUp);
    }

    /// <summary>A ceremony is finished by claiming it early; the free speed-up item is for buildings only.</summary>
    bool OnBtFreeFinish(UiButton button)
    {
        if (IsCeremony) return m_work != null && CeremonyOrders.Claim(m_work.CeremonyId);
        UseItemSignal.Dispatch(UiUseItemCommand.NOT_OWNED, Data.ItemsDataProvider.GetFreeSpeedUpId(), 0);
        return true;
    }
}
