namespace Tarvenor.Ui.Framework.Views;

/// A view that gets neither injection nor a mediator.
public abstract class UiViewWithoutContext : UiView
{
    protected override bool RegistersItself => false;
}
