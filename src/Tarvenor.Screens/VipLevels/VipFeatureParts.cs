/*
 * Builds the page that shows two VIP levels next to each other, and the rows in which a level's
 * bonuses are listed. FeatureTab calls Level once for each side and hands the returned parts to
 * the view. Level gives its pooled list Entry as the maker of rows, and the level-up celebration
 * does the same for its own list, so a change to the row shows in both. Children appear in the
 * order in which they are added.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Makes lists of what VIP levels bring.</summary>
static class VipFeatureParts
{
    /// <summary>
    /// Fixed width of the signs at the end of a row, so that the values before them line up from
    /// row to row, whichever signs are visible.
    /// </summary>
    const float STATE = 72;

    /// <summary>Two levels side by side, and arrows that lead to others.</summary>
    public static SceneObject FeatureTab(SceneObject content)
    {
        var tab = content.Box("Features").Flexible(height: 1);
        tab.Add<HorizontalLayout>(l => l.Spacing = Theme.Pad);
        var view = tab.Add<UiVipFeatureTab>();
        (view.m_leftLevelText, view.m_leftButton, view.m_leftFeatureList) = Level(tab, Sign.Back, arrowFirst: true);
        (view.m_rightLevelText, view.m_rightButton, view.m_rightFeatureList) = Level(tab, Sign.Next, arrowFirst: false);
        return tab;
    }

    public static UiVipFeatureEntry Entry(SceneObject rows)
    {
        var row = rows.Row(Theme.Row56, "Bonus").SceneObject;
        var icon = row.GameIcon(Theme.Row56 - Theme.Gap, UiIcon.DataType.Modifier);
        var name = row.Text("", Theme.Body, name: "Name");
        // The name takes the width that is left, which pushes the values and signs to the right.
        name.SceneObject.Flexible();
        var value = Value(row, "Value").Add<UiModifierValue>(v => v.m_dataType = UiModifierValue.DataType.Value);
        var special = Value(row, "Special value");
        var state = row.Line(0, align: Align.MiddleRight, name: "State").Sized(width: STATE);
        return row.Add<UiVipFeatureEntry>(entry =>
        {
            entry.m_icon = icon;
            entry.m_iconCanvasGroup = icon.Add<CanvasGroup>();
            entry.m_modifierName = name;
            entry.m_modifierValue = value;
            entry.m_specialModifierValue = special;
            entry.m_signs = state;
            entry.m_lockedIndicator = state.Sign(Sign.Lock, Theme.Mist400).SceneObject;
            entry.m_improvementIndicator = state.Sign(Sign.Up, Theme.Positive).SceneObject;
            entry.m_newIndicator =
                state.Text(UiTextTools.Localize("base.vip.new_bonus"), Theme.Strong.In(Theme.Positive), Align.MiddleRight, "New").SceneObject;
        });
    }

    /// <summary>
    /// The moment when Arrow is called decides where the arrow stands. With arrowFirst it is made
    /// before the name; otherwise the call waits until the space has been added, which puts the
    /// arrow at the far end of the head.
    /// </summary>
    static (Text, UiButton, UiComparableVipFeatureList) Level(SceneObject tab, Sign arrow, bool arrowFirst)
    {
        var column = tab.Column(name: "Level").Share();
        var head = column.Line(name: "Head").Sized(height: Theme.Tool);
        var button = arrowFirst ? Arrow() : null;
        var name = head.Text("", Theme.Subtitle, name: "Name");
        var own = head.Text(UiTextTools.Localize("base.vip.your_level"), Theme.Strong.In(Theme.Positive), name: "Own").SceneObject;
        head.Space();
        button ??= Arrow();
        var list = column.PooledList<UiComparableVipFeatureList>(Entry);
        list.m_currentLevelMarker = own;
        // Inactive parents are searched too, so the scroll view is found even if the page is
        // hidden.
        list.m_scrollRect = list.GetInParents<ScrollView>(inactive: true);
        return (name, button, list);

        UiButton Arrow() => head.Tool(arrow).Add<UiButton>();
    }

    static Text Value(SceneObject row, string name)
    {
        var text = row.Text("", Theme.Value, Align.MiddleRight, name);
        text.Get<LayoutElement>()!.MinWidth = -1;
        return text;
    }
}
