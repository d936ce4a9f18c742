/*
 * Builds the target banner in code: a framed card with one action text that the contents share,
 * and a hidden line for each content. Content creates the common part of such a line and links it
 * to the banner, then the caller adds the picture that its type needs. The mapping at the end
 * assigns the contents to march types, and UiMarchSetupTargetBanner activates the one that fits.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Previews;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel.UiMarchSetupType;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>Builds the banner that describes the target.</summary>
static class TargetParts
{
    /// <summary>
    /// ACTION_LINE is both the height of the action text and the room that Content reserves for it
    /// above the name, so one change adjusts both.
    /// </summary>
    const float HEIGHT = 152, PICTURE = 120, SIDE = 24, ACTION_LINE = 24, ACTION_TOP = 28;

    public static UiMarchSetupTargetBanner Banner(SceneObject column)
    {
        var card = column.Box("Target").Sized(height: HEIGHT);
        var frame = card.Plate(Looks.AccentCard(Theme.Sky));
        var action = card.Text("", Theme.Strong, name: "Action");
        // The text hangs between the card's upper corners, so the negative width counts from the
        // card's own: 2 * 24 + 120 = 168 less, which leaves out the margins and the picture.
        action.SceneObject.Rect!.Hang(new(0, 1), Vector2.One, new(0, 1), new(SIDE, -ACTION_TOP), new(-2 * SIDE - PICTURE, ACTION_LINE));
        var banner = card.Add<UiMarchSetupTargetBanner>(b => (b.m_frame, b.m_targetActionText) = (frame, action));

        var hunt = Content<UiTargetBannerContentMonster>(banner, "base.setuparmy.target_hunt", Theme.Accents["Epic"]);
        hunt.m_entityImage = EntityImage(hunt);
        var farm = Content<UiTargetBannerContentFarming>(banner, "base.setuparmy.target_farm", Theme.Positive);
        farm.m_entityImage = EntityImage(farm);
        // Takes the place of the usual colour when the view model reports a worship plunder march.
        farm.m_backgroundOverlayColorShrine = Theme.Gold400;
        // The same content type is built twice, because label and colour belong to the instance
        // and are not chosen when the banner opens.
        var enemy = Player(banner, "base.setuparmy.target_attack", Theme.Of(Relation.Hostile));
        var ally = Player(banner, "base.setuparmy.target_reinforce", Theme.Of(Relation.Ally));
        var apostate = Content<UiTargetBannerContentPvE>(banner, "base.setuparmy.target_attack", Theme.Of(Relation.Hostile));
        apostate.m_apostateImage = apostate.SceneObject.GameIcon(PICTURE);
        // Label, colour and icon are only starting values here. This content derives all three
        // from the target in its Initialize.
        var building = Content<UiTargetBannerAllianceBuildingContent>(banner, "base.setuparmy.target_construct", Theme.Of(Relation.Ally));
        building.m_statusIcon = building.SceneObject.Icon("march/Farm", Theme.Row56);
        building.m_allianceBuildingPreview = building.SceneObject.Box("Picture").Sized(PICTURE * 1.2f, PICTURE).BuildingPreview();
        var throne = Throne(banner, "base.setuparmy.target_attack", Theme.Gold400);
        var ownThrone = Throne(banner, "base.setuparmy.target_garrison", Theme.Of(Relation.Ally));

        banner.m_bannerMapping = card.Add<UiMappingMarchSetupTypeToTargetBanner>(m =>
        {
            // Keys and values pair up by position, so a new march type needs an entry at the same
            // place in both lists. One content may serve several types: enemy stands third and
            // fourth, for Attack and RallyPvP, and building covers the six types from
            // AllianceBuildingFarming to RallyAllianceBuilding.
            m.m_keyList =
            [
                Monster, Farming, Attack, RallyPvP, Reinforcement, RallyPvE, AllianceBuildingFarming, AllianceBuildingConstruction, AllianceBuildingGarrison,
                AllianceBuildingDestruct, AllianceBuildingRepair, RallyAllianceBuilding, RallyThroneWarsLocationAttack, ThroneWarsLocationGarrison,
            ];
            m.m_valList = [hunt, farm, enemy, enemy, ally, apostate, building, building, building, building, building, building, throne, ownThrone];
        });
        return banner;
    }

    static UiTargetBannerContentPlayerBase Player(UiMarchSetupTargetBanner banner, string action, Color color)
    {
        var content = Content<UiTargetBannerContentPlayerBase>(banner, action, color);
        // The first avatar only fills the place until Initialize shows the one of the target.
        content.m_image = content.SceneObject.Face(PICTURE, "avatar_1", color);
        return content;
    }

    static UiTargetBannerContentThroneWars Throne(UiMarchSetupTargetBanner banner, string action, Color color)
    {
        var content = Content<UiTargetBannerContentThroneWars>(banner, action, color);
        // Written once while building, because this content has no code of its own that sets a
        // name. Its level stays empty.
        content.m_name.Value = UiTextTools.Localize("base.setuparmy.target_throne");
        content.SceneObject.Icon("other/military_might", PICTURE);
        return content;
    }

    static UiWorldmapEntityImage EntityImage(UiTargetBannerContentBase content) =>
        content.SceneObject.Box("Picture").Sized(PICTURE, PICTURE).EntityImage(PICTURE);

    /// <summary>The name and the level, below the line that the banner writes. The caller adds the picture.</summary>
    static T Content<T>(UiMarchSetupTargetBanner banner, string action, Color color) where T : UiTargetBannerContentBase, new()
    {
        var line = banner.SceneObject.Line(padding: new(SIDE, Theme.Gap, Theme.Gap, Theme.Gap), name: typeof(T).Name);
        var texts = line.Column(0, new(0, 0, ACTION_LINE, 0), "Texts").Flexible();
        // The component sits on the line itself, so activating the content shows its texts and
        // picture together.
        var content = line.Add<T>();
        content.m_targetBanner = banner;
        content.m_targetActionLabelLocaKey = action;
        content.m_backgroundOverlayColor = color;
        content.m_name = texts.Text("", Theme.Subtitle, name: "Name");
        content.m_level = texts.Text("", Theme.Small, name: "Level");
        // Hidden until the banner's Initialize activates it through the mapping. Pictures that the
        // caller adds later land in the hidden line.
        line.SetActive(false);
        return content;
    }
}
