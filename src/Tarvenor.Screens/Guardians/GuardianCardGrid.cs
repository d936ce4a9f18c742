using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the grid that holds a card for each kind of guardian.</summary>
static class GuardianCardGrid
{
    public static readonly Vector2 Card = new(120, 122);

    /// <summary>Five cards fill the width of a side panel.</summary>
    public static SceneObject CardGrid(this SceneObject parent)
    {
        const int columns = 5;
        const float gap = (Theme.Column - columns * 120) / (columns - 1);
        var grid = parent.Box("Guardians");
        grid.Add<GridLayout>(layout =>
        {
            layout.Cell = Card;
            layout.Spacing = new(gap, Theme.Tight);
            layout.Constraint = GridConstraint.Columns;
            layout.ConstraintCount = columns;
        });
        return grid;
    }

    /// <summary>A clickable cell of the grid, with a card in it.</summary>
    public static SceneObject CardButton(this SceneObject grid, out UiGuardianImage card, out SceneObject chosen)
    {
        var place = grid.Box("Place").Sized(Card.X, Card.Y);
        place.Add<EmptyGraphic>();
        card = place.GuardianCard(Card, out chosen);
        place.Add<Button>();
        place.Add<UiButton>();
        return place;
    }
}
