using Tarvenor.Frame.Orders;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Base class for the contents of `UiAllianceOverlay`. Only the one that is shown is active.</summary>
public abstract class UiAllianceOverlayDialog : UiServerDrivenView
{
    [Inject] public AllianceOrders Orders { get; set; }

    public UiAllianceOverlay AllianceOverlay { get; set; }
    public AllianceOverlayEntry AllianceOverlayStaticData { get; set; }

    /// <summary>The key of the order that the confirm button sends.</summary>
    protected virtual OrderKey? Order => null;

    protected static int SelectedMemberId => SelectionModel.AllianceOverlayData.m_selectedMemberId;

    /// <summary>Empty until the member list is loaded.</summary>
    protected static string SelectedMemberName =>
        Data.AllianceDataProvider.GetCurrentAllianceMemberName(Data.AllianceDataProvider.GetMemberIndex(SelectedMemberId));

    /// <summary>Whether the alliance, the member or the question that the dialog is about has gone, for example because the
    /// answer to the order got lost.</summary>
    protected virtual bool IsObsolete => !Data.AllianceDataProvider.IsPartOfAlliance();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (IsObsolete) Close();
    }

    /// <summary>Returns false, and tells why, if what the player has typed would be refused.</summary>
    public virtual bool CheckInput() => true;

    /// <summary>Returns false to ignore the click.</summary>
    public virtual bool OnConfirmClicked(UiButton button)
    {
        if (AllianceOverlayStaticData.m_closeOnConfirm) Close();
        return true;
    }

    public virtual bool OnCancelClicked(UiButton button)
    {
        Close();
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceMemberData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        AllianceOverlay.SetOrder(Order);
    }

    protected void SetErrorText(string text, bool localize = false) =>
        AllianceOverlay.SetErrorText(localize && text != "" ? UiTextTools.Localize(text) : text);

    /// <summary>Returns the call for the server's answer. It closes the overlay, unless the player has closed it since,
    /// even if he has opened it again.</summary>
    /// <param name="first">Called in any case.</param>
    protected Action OnOrderDone(Action? first = null)
    {
        var close = WhileOpen(() =>
        {
            if (AllianceOverlayStaticData.m_closeOnServerSuccess) Close();
        });
        return first + close;
    }

    protected void Close() => AllianceOverlay.Close();
}
