/*
 * Lays out one row of the watchtower's list, from left to right: picture, name above place, flag,
 * level and a button that leads to the target. It only connects the parts;
 * UiAffairsProposedTargetsListEntry fills them for each target. The entry also looks for a
 * UiButton on the row itself, which EntryRow has to bring, as the only one added here belongs to
 * the pin.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.Transitions;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Builds the row of a place on the map that is worth a march.</summary>
static class ProposedTargetParts
{
    const float PICTURE = Theme.Row88 - 16;

    public static UiAffairsProposedTargetsListEntry ProposedTarget(this SceneObject rows)
    {
        var entry = rows.EntryRow<UiAffairsProposedTargetsListEntry>();
        var row = entry.SceneObject;
        entry.m_image = row.Box("Picture").Sized(PICTURE, PICTURE).EntityImage(PICTURE);
        (entry.m_name, entry.m_place) = row.Pair("", "");
        entry.m_name.Transform.Parent!.SceneObject.Flexible();
        // Blinker and formatter sit on the name's own object and work on its text, so the entry
        // has to switch the blinker off before it writes a plain name.
        entry.m_textBlinker = entry.m_name.Add<UiSimpleTextBlinker>(blinker =>
        {
            blinker.m_text = entry.m_name;
            blinker.m_textFormatter = entry.m_name.Add<UiTextFormatter>(formatter => formatter.m_smallCapsScale = 1);
        });
        entry.m_occupiedInfo = row.Sign(Sign.Flag, Theme.Of(Relation.Own)).SceneObject;
        entry.m_level = row.Text("", Theme.Value, Align.MiddleRight, "Level");
        entry.m_btGoTo = row.Tool(Sign.Pin, ButtonKind.LightBlue).Add<UiButton>();
        entry.m_coordinatesNavigator = row.Add<UiCoordinatesNavigator>();
        return entry;
    }
}
