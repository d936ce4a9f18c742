/*
 * Builds the page about the player's own alliance from small helpers that create scene objects,
 * add the views to them and fill in the views' fields. AllianceOverview puts the head and two
 * descriptions into a flexible column, and the rows leading to other pages, with the leave button,
 * into a fixed one. AllianceHead is also used by the page about any alliance, which leaves out the
 * edit icons. The helpers return the view or button, so that the caller can hand it to the view of
 * the whole page.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Languages;
using static Tarvenor.Ui.Widgets.Values.UiAllianceValueBase;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>Builds the page about the player's own alliance.</summary>
static class AllianceOverviewParts
{
    const float HEAD = 120, LEAVE = 264, LANGUAGE = 264, FLAG = 40;

    public static UiAllianceOverview AllianceOverview(this SceneObject panel, UiAlliancesDialog dialog)
    {
        // The order of these two calls places the description column before the column of links.
        var about = panel.Column(name: "About").Flexible();
        var ways = panel.Column(name: "Ways").Sized(width: Theme.Column);
        var top = about.AllianceHead(editable: true);
        var description = Description(about, "base.alliances.who_we_are",
            UiAllianceInfoDescriptionBase.Flavor.Info, UiAllianceInfoEditIcon.EditMode.Description);
        // Same layout as the description above, but flavor and edit mode point the view and its
        // icon at the internal text.
        var news = Description(about, "base.alliances.for_members",
            UiAllianceInfoDescriptionBase.Flavor.InternalDescription, UiAllianceInfoEditIcon.EditMode.InternalDescription);

        var members = Way(ways, "action/m_allianceOverview", "base.alliances.screen_AllianceMembers", "base.alliances.members_hint");
        var mail = Way(ways, "action/m_alliancesMailToMembers", "enums.UiActionButtonType.AllianceMailToMembers", "base.alliances.mail_to_all_hint");
        var shop = Way(ways, "action/m_alliancePlayerShop", "base.allianceshop.headline_player_shop", "base.allianceshop.hint_player_shop");
        var buildings = Way(ways, "action/m_allianceBuildingsTerritory", "base.alliances.buildings", "base.alliances.buildings_hint");
        var search = Way(ways, "action/m_allianceSearch", "base.alliances.SEARCH", "base.alliances.search_hint");
        // The space separates the leave button from the links above it.
        ways.Space();
        var leave = Leave(ways);
        return panel.Add<UiAllianceOverview>(view =>
        {
            view.m_dialog = dialog;
            view.m_showMembersBtn = members;
            // The badge sits on the row of the members button and shows the count of candidates.
            view.m_memberCandidatesCount = members.SceneObject.Badge();
            view.m_mailMembersBtn = mail;
            view.m_shopBtn = shop;
            view.m_buildingsBtn = buildings;
            view.m_searchBtn = search;
            // Only the parts that show the alliance itself are listed; the links are plain buttons
            // with fields of their own.
            view.m_allianceViews = [top, description, news, leave];
        });
    }

    /// <param name="editable">Adds the leader's buttons to edit the alliance.</param>
    public static UiAllianceTopArea AllianceHead(this SceneObject column, bool editable)
    {
        var top = column.Card();
        var head = top.Line(name: "Head").Sized(height: HEAD);
        var emblem = head.Emblem(HEAD);
        var level = Level(emblem.SceneObject);
        var texts = head.Column(Theme.Tight, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Subtitle, name: "Name");
        var second = texts.Line(Theme.Tight, name: "Tag and join mode").Sized(height: Theme.Strong.Line);
        var tag = second.Text("", Theme.Strong, name: "Tag");
        var joinMode = second.Text("", Theme.Small, name: "Join mode");
        joinMode.SceneObject.Flexible();
        var bar = texts.Bar(0, Theme.Positive);
        // The icons are created here, between the texts and the ranking button, because the order
        // of creation is their order in the line. When not editable, the view gets an empty array,
        // not null.
        UiAllianceInfoEditIcon[] icons = editable
            ? [EditIcon(head, Sign.Edit, UiAllianceInfoEditIcon.EditMode.NameAndTag), EditIcon(head, Sign.Lock, UiAllianceInfoEditIcon.EditMode.JoinType)]
            : [];
        var ranking = head.Tool(Sign.Trophy);
        var stats = top.Column(0, name: "Values");
        var language = Language(top);
        return top.Add<UiAllianceTopArea>(view =>
        {
            view.m_emblem = emblem;
            view.m_joinMode = joinMode;
            view.m_level = level;
            // The progress view is added to the bar's own object and gets the bar as its field.
            view.m_allianceXpProgressBar = bar.Add<UiAllianceXpProgress>(progress => progress.m_xpProgress = bar);
            view.m_editIcons = icons;
            view.m_language = language;
            // Button and link share one object; the inner Add runs while the link is being filled
            // in.
            view.m_leaderboardsLink = ranking.Add<UiLeaderboardsLink>(link => link.m_optionalButton = ranking.Add<UiButton>());
            // Name and tag reuse the texts created above, while the other three add their own rows
            // to the column of values. The tag alone is given brackets, so ABC reads [ABC].
            view.m_allianceValues =
            [
                name.Value(DataType.Name),
                tag.Value(DataType.Tag, "[", "]"),
                stats.AllianceStat(UiTextTools.Localize("base.label.members"), "action/m_allianceOverview", DataType.MembersOfMaxMembers),
                stats.AllianceStat(UiTextTools.Localize("base.label.power"), "symbol/power", DataType.Power),
                stats.AllianceStat(UiTextTools.Localize("base.alliances.leader"), "symbol/player", DataType.LeaderName),
            ];
        });
    }

    /// <summary>On the lower edge of the emblem, because the texts beside it need all the space there. The emblem's tooltip explains the level.</summary>
    static Text Level(SceneObject emblem)
    {
        var level = emblem.Text("", Theme.Strong, Align.LowerCenter, "Level");
        level.SceneObject.Rect!.Stretch(bottom: 4);
        (level.Outline, level.OutlineColor) = (2.5f, Theme.Night900);
        // The label lies over the emblem, so it takes the pointer too; the button and the tooltip
        // are on the emblem, its parent.
        level.PointerTarget = true;
        // The emblem is no button by itself, so it gets one before UiButton is added.
        emblem.Add<Button>();
        var explains = emblem.Add<UiButton>();
        emblem.Add<UiTooltipButton>(tip => (tip.m_btn, tip.m_tooltipKey) = (explains, "ALLIANCE_LEVEL"));
        return level;
    }

    /// <summary>The view is on the line's object, so that it stays active while its dropdown is hidden.</summary>
    static UiAllianceLanguageEdit Language(SceneObject column)
    {
        var line = column.Line(name: "Language").Sized(height: Theme.Button);
        line.Text(UiTextTools.Localize("base.label.language"), Theme.Body).SceneObject.Flexible();
        // The icon and the empty name are only a start; UiLanguageComponent gets both to show the
        // actual language.
        var flag = line.Icon("language/INT", FLAG);
        var name = line.Text("", Theme.Value, Align.MiddleRight, "Name");
        var drop = line.Drop();
        drop.SceneObject.Sized(width: LANGUAGE);
        return line.Add<UiAllianceLanguageEdit>(edit =>
        {
            edit.m_language = line.Add<UiLanguageComponent>(language => (language.m_image, language.m_text) = (flag, name));
            edit.m_dropdown = drop;
        });
    }

    /// <summary>
    /// Returns a view on the text area's own object, with its edit icon inside that object. Flavor
    /// selects the text to show and mode what the icon edits; the caller must pass a matching pair.
    /// </summary>
    static UiAllianceInfoDescription Description(
        SceneObject column, string title, UiAllianceInfoDescriptionBase.Flavor flavor, UiAllianceInfoEditIcon.EditMode mode)
    {
        column.Section(UiTextTools.Localize(title));
        var input = column.TextArea(mostLines: AllianceInfoScene.DESCRIPTION_LINES);
        // Relies on the text area having a horizontal layout. Upper left keeps the icon beside the
        // first line when the text grows to several lines.
        input.SceneObject.Get<HorizontalLayout>()!.ChildAlign = Align.UpperLeft;
        var icon = EditIcon(input.SceneObject, Sign.Edit, mode);
        return input.Add<UiAllianceInfoDescription>(view =>
        {
            view.m_flavor = flavor;
            view.m_input = input;
            view.m_editIcon = icon;
        });
    }

    /// <summary>The view is beside the button, because it hides the button.</summary>
    static UiAllianceInfoEditIcon EditIcon(SceneObject parent, Sign sign, UiAllianceInfoEditIcon.EditMode mode)
    {
        // The box has a fixed size, so its place in the line remains when the button inside is
        // hidden.
        var room = parent.Box("Edit").Sized(Theme.Tool, Theme.Tool);
        var button = room.Tool(sign).Add<UiButton>();
        return room.Add<UiAllianceInfoEditIcon>(icon => (icon.m_button, icon.m_mode) = (button, mode));
    }

    /// <summary>
    /// One link row: icon, title above hint, and an arrow. The whole row is the button, and the
    /// caller decides what it opens.
    /// </summary>
    static UiButton Way(SceneObject column, string icon, string title, string hint)
    {
        var row = column.Row<Button>().SceneObject;
        row.Icon(icon, Theme.Row72);
        // The parent of the first text is the group of both texts. Making it flexible pushes the
        // arrow to the far edge of the row.
        row.Pair(UiTextTools.Localize(title), UiTextTools.Localize(hint)).First.Transform.Parent!.SceneObject.Flexible();
        row.Sign(Sign.Next, Theme.Sand300);
        return row.Add<UiButton>();
    }

    /// <summary>
    /// The view is on the line and the button inside it, so the view can hide or change the button
    /// and stay active itself.
    /// </summary>
    static UiAllianceInfoLeave Leave(SceneObject column)
    {
        var foot = column.Line(align: Align.MiddleRight, name: "Foot").Sized(height: Theme.FootButton);
        var look = foot.Button(ButtonKind.Red, UiTextTools.Localize("base.alliances.Leave"), height: Theme.FootButton);
        look.SceneObject.Sized(width: LEAVE);
        var button = look.Add<UiButton>();
        return foot.Add<UiAllianceInfoLeave>(leave => (leave.m_btLeave, leave.m_look) = (button, look));
    }
}
