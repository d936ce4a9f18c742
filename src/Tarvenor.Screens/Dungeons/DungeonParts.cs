/*
 * Extension methods that build parts shared by the screens of dungeons and rallies: a banner of
 * apostate icons, and headers for an apostate or an alliance building. Each creates its widgets
 * under the given parent, adds the view component that fills them later, and returns that view.
 * Names, levels and the headline therefore start empty. The headers also make their row, or just
 * its picture, clickable.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>Builds the widgets that show apostates and the other targets of rallies.</summary>
static class DungeonParts
{
    /// <summary>
    /// The most apostates that a banner can show, as UiApostateBanner has no more icons than are
    /// built here.
    /// </summary>
    const int SLOTS = 5;
    const float BUILDING_WIDTH = 108;

    public static UiApostateBanner ApostateBanner(this SceneObject parent, float size = 56)
    {
        var banner = parent.Column(4, name: "Apostates");
        // Gives the banner an area of its own that takes clicks, so the gaps between the icons
        // react as well.
        banner.Add<EmptyGraphic>();
        banner.Add<Button>();
        var button = banner.Add<UiButton>();
        var headline = banner.Text("", Theme.Label, name: "Headline");
        var line = banner.Line(Theme.Tight, name: "Icons");
        return banner.Add<UiApostateBanner>(b =>
        {
            b.m_clickArea = button;
            b.m_headline = headline;
            // The order in the array is the order on the line, and UiApostateBanner relies on it
            // to put the defeated apostates first.
            b.m_icons = [.. Enumerable.Range(0, SLOTS).Select(_ => line.ApostateIcon(size))];
        });
    }

    /// <summary>Fills a row of height 88.</summary>
    /// <param name="onlyPicture">Whether the info button is the picture instead of the whole row.</param>
    public static UiApostateHeaderBase ApostateHeader(this SceneObject row, bool onlyPicture = false)
    {
        var picture = row.Box("Picture").Sized(Theme.Row72, Theme.Row72);
        if (onlyPicture) picture.Add<EmptyGraphic>();
        // The button sits on exactly one of the two. With the picture alone, the rest of the row
        // stays free for a click of its own.
        var clicked = onlyPicture ? picture : row;
        var (name, level) = row.Pair("", "");
        name.Transform.Parent!.SceneObject.Flexible();
        clicked.Add<Button>();
        var button = clicked.Add<UiButton>();
        var header = row.Add<UiApostateHeaderBase>(h =>
        {
            // The plate, the icon and the face lie in the same box. The plate is made first, so
            // the other two are drawn over it and it shows only where they do not cover it.
            h.m_iconFallback = picture.Box("Unknown").Plate(Looks.Ghost).SceneObject;
            h.m_icon = picture.GameIcon(Theme.Row72);
            h.m_playerProfileImage = picture.Face(Theme.Row72, "avatar_1", Theme.Of(Relation.Hostile));
            h.m_name = name;
            h.m_levelText = level;
            h.m_infoButton = button;
        });
        // An apostate is shown with the icon at first; the face stays hidden until the header's
        // view turns it on.
        header.m_playerProfileImage.SceneObject.SetActive(false);
        return header;
    }

    /// <summary>Fills a row of height 88.</summary>
    public static UiAllianceBuildingHeaderBase AllianceBuildingHeader(this SceneObject row)
    {
        var preview = row.Box("Picture").Sized(BUILDING_WIDTH, Theme.Row72).BuildingPreview();
        var (name, level) = row.Pair("", "");
        name.Transform.Parent!.SceneObject.Flexible();
        // The caption never changes, so the view gets only its object, to show or hide it.
        var invaded = row.Text(UiTextTools.Localize("enums.UiAllianceBuildingState.InvadedState"), Theme.Strong.In(Theme.Warning), name: "Invaded");
        row.Add<Button>();
        var button = row.Add<UiButton>();
        return row.Add<UiAllianceBuildingHeaderBase>(h =>
        {
            h.m_buildingPreview = preview;
            h.m_name = name;
            h.m_levelText = level;
            h.m_invadedBanderole = invaded.SceneObject;
            h.m_infoButton = button;
        });
    }

    static UiApostateIcon ApostateIcon(this SceneObject line, float size)
    {
        var slot = line.Box("Apostate").Sized(size, size);
        // The plate belongs to the slot itself and stays visible, while the skull is a separate
        // object that the icon's view can switch.
        slot.Plate(Looks.Ghost);
        var defeated = slot.Sign(Sign.Skull, Theme.Line).SceneObject;
        return slot.Add<UiApostateIcon>(icon =>
        {
            icon.m_defeated = defeated;
            icon.m_icon = slot.GameIcon(size);
        });
    }
}
