/*
 * Builds the full-screen dialog that lists proposed targets below a bar with a level choice, a
 * type choice and a reset button. Fill sets the dialog's title, buttons and resources, then
 * creates the bar, the scrolling grid and the message for an empty result. Filter makes the bar's
 * controls with the help of Stepper and hands them to the filter component. Fill passes that
 * component on to the list, so the filter must exist before the list is set up.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.LayoutRules;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Builds the watchtower's proposals: the filter above, the targets in two columns.</summary>
[SceneBuilder("Dialog.Watchtower")]
sealed class WatchtowerScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Watchtower";
        dialog.m_defaultButtons = [.. UiAffairsProposedTargetsList.Modes];
        dialog.m_defaultTopBarResources = [UiResourceType.Stamina, UiResourceType.Food, UiResourceType.Ankh];
        screen.Veil(bottom: Theme.BottomBar);
        var content = screen.FullPanel(landmark: Landmark.Camp).Column(name: "Targets").Flexible();
        var bar = content.Line(Theme.Pad, name: "Filter").Sized(height: Theme.Button);
        var filter = Filter(content, bar);
        var scroll = content.Scroll();
        var grid = scroll.Box("Grid");
        grid.Add<UiGridLayoutGroupAutoCellSize>(g =>
        {
            g.Constraint = GridConstraint.Columns;
            g.ConstraintCount = 2;
            g.Cell = new(0, Theme.Row88);
            g.Spacing = new(Theme.Gap);
            g.Padding = new(0, Theme.Gap, 0, 0);        // the scroll area is that much wider than its content
        });
        var none = content.Empty("building/Watchtower", UiTextTools.Localize("base.label.no_results")).Free();
        none.Rect!.Stretch(0, 0, 0, 0);
        var entry = grid.ProposedTarget();
        grid.Add<UiAffairsProposedTargetsList>(list =>
        {
            list.m_entry = entry;
            list.m_filter = filter;
            // The ScrollView component is two levels above the object that Scroll returns. The
            // climb relies on exactly that nesting, so a level added or removed in between would
            // make Get search the wrong object.
            list.m_scrollView = scroll.Transform.Parent!.Parent!.SceneObject.Get<ScrollView>()!;
            list.m_nothingFound = none;
        });
    }

    static UiAffairsProposedTargetsFilter Filter(SceneObject content, SceneObject bar) => content.Add<UiAffairsProposedTargetsFilter>(f =>
    {
        f.m_bar = bar;
        (f.m_btLevelLeft, f.m_level, f.m_btLevelRight) = Stepper(bar, out _);
        (f.m_btTypeLeft, f.m_type, f.m_btTypeRight) = Stepper(bar, out var kind);
        // This text sits in the middle of the type stepper together with m_type. That is why the
        // second Stepper call keeps its middle, while the first one discards it.
        f.m_inactiveText = kind.Text("", Theme.Label, Align.MiddleCenter, "VIP");
        f.m_btReset = bar.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.label.remove_all"), Sign.Close).Add<UiButton>();
    });

    /// <summary>
    /// Creates the parts in the order back button, middle, next button. The middle is handed out so
    /// that the caller can put more than the label into it.
    /// </summary>
    static (UiButton Left, Text Label, UiButton Right) Stepper(SceneObject bar, out SceneObject middle)
    {
        var stepper = bar.Line(Theme.Tight, name: "Choice").Share();        // so that no button moves away when a text changes
        var left = stepper.Tool(Sign.Back).Add<UiButton>();
        middle = stepper.Column(0, name: "Chosen").Flexible();
        middle.Get<VerticalLayout>()!.ChildAlign = Align.MiddleCenter;
        var label = middle.Text("", Theme.Value, Align.MiddleCenter, "Label");
        var right = stepper.Tool(Sign.Next).Add<UiButton>();
        return (left, label, right);
    }
}
