using Tarvenor.Model.ThroneWars;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>What there is to do around the throne. The titles open once it is known who bears them.</summary>
public sealed class UiKingMenuDialog : UiServerDrivenView
{
    [Authored] public UiButton m_titlesButton;

    [Inject] public TitleOrders Orders { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_titlesButton.SetOrder(TitleOrders.LoadKey);
        m_titlesButton.SetClickCallback(_ => Orders.Load(WhileOpen(static () => DialogType.KingTitlesMenu.OpenDialog(closeOthers: true))));
    }
}
