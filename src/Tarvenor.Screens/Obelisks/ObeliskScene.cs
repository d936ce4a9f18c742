/*
 * Builds the side panel of the obelisk and wires its parts into one UiObeliskInfo, which is added
 * to the screen first and filled in field by field. About, Energy and Obstacle add their parts to
 * the same content object, so the order of the calls in Fill is the order of the sections.
 * MapObeliskScene inherits all of this and differs in its scene name.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>Builds the obelisk's panel.</summary>
[SceneBuilder("Building.Obelisk")]
class ObeliskScene : DialogScene
{
    /// <summary>
    /// The fixed button width keeps the buttons of the status banner and both obstacle banners
    /// equally wide.
    /// </summary>
    const float PICTURE = 104, BANNER_BUTTON = 160;

    /// <summary>
    /// Sealed, so that a derived scene such as MapObeliskScene gets the same panel and can't
    /// replace it.
    /// </summary>
    protected sealed override void Fill(SceneObject screen, UiDialog dialog)
    {
        string name = UiTextTools.GetBuildingName(UiBuildingType.Obelisk);
        // The name is already in the player's language, so it must not be looked up again as a
        // text key.
        dialog.SetTopBarTitle(name, localize: false);
        dialog.m_defaultTopBarResources = [UiResourceType.Energy];
        var panel = screen.SidePanel(name);
        var content = panel.Content;
        var view = screen.Add<UiObeliskInfo>();
        view.m_dialog = dialog;
        view.m_btShowModifierlist = panel.Head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        // The sound is set up here to loop but not started; the source is handed to the view
        // through m_shieldActive.
        view.m_shieldActive = screen.Add<SoundSource>(source =>
        {
            source.Group = GameSounds.Effects;
            source.Loop = true;
        });

        About(content, view);
        view.m_status = content.Banner("action/m_useShield", Theme.Turquoise400, " ", " ").Get<BannerPart>()!;
        // The button is a child of the status banner, so hiding the banner hides the button too.
        view.m_btDrop = BannerButton(view.m_status, ButtonKind.DarkBlue, "base.obelisk.drop");
        Energy(content, view);
        // Each call also adds its banner to the panel, so the order here is both the order of the
        // array and the order on screen: guardians, then marches.
        view.m_shieldObstacleAreas =
        [
            Obstacle<UiShieldObstacleGuardians>(content, "base.guardians.set_free"),
            Obstacle<UiShieldObstacleMarches>(content, "base.obelisk.recall"),
        ];
        view.m_actionBar = content.OverlayActionBar<UiOverlayActionBar>(bar => bar.m_defaultActions =
            [UiActionButtonType.UpgradeBuilding, UiActionButtonType.UseTeleport, UiActionButtonType.InventoryFilterPeaceShields, UiActionButtonType.UseShield]);
    }

    /// <summary>
    /// The view gets the whole line as m_buildingInfo, so picture, level and description can be
    /// switched together. The level starts empty, while the description is fixed here.
    /// </summary>
    static void About(SceneObject content, UiObeliskInfo view)
    {
        view.m_buildingInfo = content.Line(24, name: "About");
        view.m_buildingInfo.Icon("building/Obelisk", PICTURE);
        var texts = view.m_buildingInfo.Column(0, name: "Texts").Flexible();
        view.m_level = texts.Text("", Theme.Subtitle, name: "Level");
        texts.Lines(UiTextTools.GetBuildingDescription(UiBuildingType.Obelisk), Theme.Quiet, name: "Description");
    }

    /// <summary>
    /// Cost and duration start with empty values, and the bar at 0; the scene sets up labels and
    /// pictures and hands the parts to the view.
    /// </summary>
    static void Energy(SceneObject content, UiObeliskInfo view)
    {
        var group = content.Column(Theme.Tight, name: "Energy");
        // Right is the text at the end of the section's headline. It is passed as a blank here and
        // kept in m_energyRecoverState.
        view.m_energyRecoverState = group.Section(UiTextTools.GetResourceTypeName(UiResourceType.Energy), " ").Right!;
        view.m_progressBar = group.Bar(0, Theme.Accents["Energy"]);
        var values = group.Column(0, name: "Values");
        view.m_shieldCost = values.Stat(UiTextTools.Localize("base.obelisk.shield_cost"), "", Art.Of(UiResourceType.Energy));
        view.m_shieldTotalTime = values.Stat(UiTextTools.Localize("base.obelisk.shield_duration"), "", "symbol/m_time");
    }

    /// <summary>The view stands on the panel, so that it keeps running while its banner is hidden.</summary>
    static T Obstacle<T>(SceneObject content, string buttonKey) where T : UiShieldObstacleArea, new()
    {
        // Every area gets a banner and button of its own, and T decides how they are used. The two
        // areas share one host object, content.
        var banner = content.Banner("symbol/lock", Theme.Negative, " ", " ").Get<BannerPart>()!;
        var button = BannerButton(banner, ButtonKind.LightBlue, buttonKey);
        return content.Add<T>(area =>
        {
            area.m_content = banner;
            area.m_actionBtn = button;
            // The flash belongs to the button and not to the banner, so the highlight points at
            // what to press.
            area.m_highlight = button.SceneObject.CanFlash();
        });
    }

    /// <summary>
    /// Takes a text key and localizes it here, so callers must not pass finished text. No click
    /// handler is set; the returned UiButton goes to the view or the obstacle area.
    /// </summary>
    static UiButton BannerButton(BannerPart banner, ButtonKind kind, string key)
    {
        var look = banner.SceneObject.Button(kind, UiTextTools.Localize(key));
        look.SceneObject.Sized(width: BANNER_BUTTON);
        return look.Add<UiButton>();
    }
}
