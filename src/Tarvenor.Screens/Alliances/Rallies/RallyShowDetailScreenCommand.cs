using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>Opens the alliance dialog with the page of a rally. If the dialog is open already, it switches to that page by itself.</summary>
public sealed class RallyShowDetailScreenCommand : Command
{
    [Inject] public long RallyId { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public RallyOrders Orders { get; set; }
    [Inject] public IRallyInfoDataProvider RallyInfo { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        if (UiView.DialogManager is not { } dialogs || dialogs.IsCurrent(DialogType.Alliances)) return;
        if (!RallyModel.HasRallyDetail(RallyId)) Orders.RequestDetail(RallyId);
        SelectionModel.RallySelectionData.Select(RallyId, RallyInfo.GetRallyTargetType(RallyId));
        DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceRallyDetail, NeverLeadsBack: true), closeOthers: true);
    }
}
