namespace Tarvenor.Ui.Framework.Views;

/// A view that wants neither members nor a mediator.
public abstract class UiViewWithoutContext : UiView
{
    protected override bool RegistersItself => false;
}
