using Tarvenor.Frame.Orders;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>A button that depends on the state of a building.</summary>
/// <param name="ClickAction">Returns false to refuse the click.</param>
public sealed record UiButtonViewModel(string ButtonText, ButtonKind ButtonType, Func<bool> ClickAction)
{
    public static readonly UiButtonViewModel Hidden = new("", ButtonKind.DarkBlue, () => false) { IsVisible = false };

    public bool IsVisible { get; init; } = true;
    /// <summary>The button is busy while this order is pending.</summary>
    public OrderKey? Order { get; init; }
}
