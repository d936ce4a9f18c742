/*
 * Assembles a clipped strip with one card in it, and a name and a button after it, then wires them
 * into a UiGuardianSlider on the row. The card and its entry are built first because the slider
 * takes the entry as m_entry.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the endless row of guardian cards, with what belongs to the selected one.</summary>
static class GuardianSliderParts
{
    /// <summary>
    /// The room exceeds the card so that a selected card fits: at the default scale of 1.3 it is
    /// 124.8 wide, and at the maximum of 1.5 it is 174 high.
    /// </summary>
    static readonly Vector2 s_card = new(96, 116), s_room = new(128, 176);

    public static UiGuardianSlider GuardianSlider(this SceneObject parent)
    {
        var strip = parent.Box("Strip").Sized(height: s_room.Y);
        strip.Add<EmptyGraphic>();
        strip.Add<RectMask>();
        var hand = strip.Add<DragAndTapHandler>();
        var row = strip.Box("Row");
        var place = row.Box("Place");
        place.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, s_card);
        var card = place.GuardianCard(s_card, out _);
        card.SceneObject.Rect!.Stretch();
        var entry = place.Add<UiGuardianSliderEntry>(e => e.m_guardianSlot = card);

        var name = parent.Text("", Theme.Subtitle, Align.MiddleCenter, "Name");
        var set = parent.Button(ButtonKind.Green, UiTextTools.Localize("base.guardians.make_city_guardian"), Sign.Crown, height: Theme.FootButton);
        return row.Add<UiGuardianSlider>(slider =>
        {
            slider.m_entry = entry;
            slider.m_dragHandler = hand;
            // Cards are spaced by the room's width, which leaves 32 units between unscaled
            // neighbours.
            slider.m_cardWidth = s_room.X;
            slider.m_cityGuardianName = name;
            slider.m_rarityInidicator = name.SceneObject.GuardianColor(name);
            slider.m_setAsCityGuardianButton = set.Add<UiButton>();
        });
    }
}
