/*
 * Builds the row for one title: crown, name with effect, bearer and face. The list of titles uses
 * it with buttons, the overlay about one title without.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Builds the parts that the screens about titles share.</summary>
static class TitleParts
{
    const float BEARER = 176;

    public static ThroneWarsTitleEntry TitleEntry(this SceneObject parent, bool isButton)
    {
        var row = isButton ? parent.Row<Button>(Theme.Row72, "Title").SceneObject : parent.Row(Theme.Row72, "Title").SceneObject;
        row.Sign(Sign.Crown, Theme.Gold400);
        var (title, effect) = row.Pair("", "");
        // The column with title and effect takes the spare width, while the bearer keeps a fixed
        // 176.
        title.Transform.Parent!.SceneObject.Flexible();
        var name = row.Lines("", Theme.Small, most: 2, align: Align.MiddleRight, name: "Bearer");
        name.SceneObject.Sized(width: BEARER);
        var face = row.Face(Theme.Row56, "avatar_1", Theme.Of(Relation.Neutral));
        return row.Add<ThroneWarsTitleEntry>(entry =>
        {
            (entry.m_titleText, entry.m_effectText, entry.m_nameText, entry.m_profileImage) = (title, effect, name, face);
            // The texts and the face are assigned before this return, so both kinds of row can be
            // filled by Setup.
            if (!isButton) return;
            entry.m_titlesTooltipButton = row.Add<UiButton>();
            face.Add<EmptyGraphic>();
            face.Add<Button>();
            // The face gets a button of its own besides the row's, so that it can lead to the
            // bearer's profile while the row opens the title.
            var portrait = face.Add<UiButton>();
            entry.m_profileButton = face.Add<UiOpenPlayerProfileButton>(b => b.m_button = portrait);
        });
    }
}
