/*
 * Assembles widgets from kit parts under a given parent and returns the component that controls
 * them. The methods build the layout first, then add that component and assign its fields in the
 * callback. Content comes later: the clear button sets its own look at its first frame, and the
 * skill list is filled by its caller.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>Builds small widgets that several screens share.</summary>
public static class SmallWidgetParts
{
    public static StarRanking Stars(this SceneObject parent) => parent.Line(0, name: "Stars").Sized(height: Theme.Sign)
        .Add<StarRanking>(s =>
        {
            s.m_starImage = Art.Icon("symbol/star");
            // With this sprite set, StarRanking shows unfilled stars up to the maximum instead of
            // hiding them.
            s.m_emptyStarImage = Art.Icon("symbol/star_empty");
            s.m_starSize = Theme.Sign;
        });

    public static UiClearAllButton ClearAllButton(this SceneObject parent, UiClearAllButton.ButtonMode mode)
    {
        const float width = 264;
        // Kind and blank caption are provisional, since UiClearAllButton.SetMode replaces both.
        var look = parent.Button(ButtonKind.DarkBlue, " ");
        look.SceneObject.Sized(width: width);
        var button = look.Add<UiButton>(b => b.m_isSubmitButton = true);
        return look.Add<UiClearAllButton>(b =>
        {
            // Only the field is set here; the button applies it in OnFirstFrame.
            b.m_mode = mode;
            b.m_button = button;
            b.m_look = look;
        });
    }

    /// <summary>Fits the column of a side panel.</summary>
    public static UiGuardianBattleSkillList BattleSkills(this SceneObject parent)
    {
        const float column = 320, picture = 40;
        // Three rows have only two gaps between them, so one gap is subtracted: 3 × (row + gap) −
        // gap = 3 rows + 2 gaps.
        var window = parent.Box("Skills").Sized(height: UiGuardianBattleSkillList.VISIBLE_ROWS * (Theme.Row56 + Theme.Tight) - Theme.Tight);
        window.Add<RectMask>();
        window.Add<EmptyGraphic>();
        var content = window.Box("Content");
        content.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, Vector2.Zero);
        var grid = content.Add<GridLayout>(g => (g.Cell, g.Spacing) = (new(column, Theme.Row56), new(Theme.Gap, Theme.Tight)));
        content.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        var scroll = window.Add<ScrollView>(s =>
        {
            s.Content = content.Rect;
            // A full list grows sideways in three rows. UiGuardianBattleSkillList switches the
            // scroll view on from 6 entries and off below that.
            s.Horizontal = true;
            s.Vertical = false;
            s.Inertia = false;
        });

        var row = content.Row<Button>(Theme.Row56, "Skill");
        var icon = row.SceneObject.GameIcon(picture);
        var name = row.SceneObject.Lines("", Theme.Small, align: Align.MiddleLeft, name: "Name");
        // The name takes the spare width, which keeps the value at the right edge.
        name.SceneObject.Flexible();
        var value = row.SceneObject.Text("", Theme.Strong, Align.MiddleRight, "Value");
        value.Get<LayoutElement>()!.MinWidth = -1;
        var (fading, button) = (row.Add<CanvasGroup>(), row.Add<UiButton>());
        var entry = row.Add<UiGuardianBattleSkillEntry>(e =>
        {
            e.m_row = row;
            e.m_fading = fading;
            e.m_icon = icon;
            e.m_name = name;
            e.m_value = value;
            e.m_button = button;
        });
        return content.Add<UiGuardianBattleSkillList>(l =>
        {
            // This one row serves as the list's entry; Initialize decides how many entries there
            // are.
            l.m_entry = entry;
            l.m_gridLayout = grid;
            l.m_scrollRect = scroll;
        });
    }
}
