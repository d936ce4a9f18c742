namespace Tarvenor.Ui.Framework.Views;

/// <summary>A view that gets neither injection nor a mediator.</summary>
public abstract class UiViewWithoutContext : UiView
{
    protected override bool RegistersItself => false;
}
