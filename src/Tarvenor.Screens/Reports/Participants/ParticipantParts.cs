/*
 * Builds the widgets for the players, monsters, places and guardians of a report and connects them
 * to the views that fill them. Parties sets two compact cards side by side, while Participant
 * makes one detailed module with troops and spy results. Both use the same blocks: PlayerBlock and
 * Block end in WithPlace, which adds the coordinates and the view, and Guardian builds a guardian
 * with its gear. In each method the parts come first and their view last, because the view's
 * fields point to them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Reports.Troops;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Places;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>Builds the modules about a report's participants.</summary>
static class ParticipantParts
{
    const float PICTURE = 56, GEAR = 72, PORTRAIT = 96;
    /// <summary>
    /// A wide guardian shows one row of 6 slots and a narrow one 6 / 2 = 3 columns, thus two rows.
    /// An odd number would leave a gap in the last row.
    /// </summary>
    const int GEAR_SLOTS = 6;

    /// <summary>
    /// White leaves the visible colour to s_side, whose styles are applied to the edge by the
    /// selector in SideStyle.
    /// </summary>
    static readonly Look s_edge = new(Looks.Edge(12, 2, Color.White));
    /// <summary>
    /// The default style marks the own side and Disabled the hostile one. Selected gives a sand
    /// tone that belongs to neither.
    /// </summary>
    static readonly UiStyleSelector.Styles s_side = new(
        new UiGraphicStyle { Color = Theme.Of(Relation.Own) }, Selected: new UiGraphicStyle { Color = Theme.Sand300 },
        Disabled: new UiGraphicStyle { Color = Theme.Of(Relation.Hostile) });

    /// <summary>
    /// Both cards get the same gear overlay, which is passed down to each of their gear slots.
    /// </summary>
    public static UiReportParties Parties(this SceneObject parent, UiGuardianGearOverlay gearCard)
    {
        var line = parent.Box("Parties");
        line.Add<HorizontalLayout>(l => l.Spacing = Theme.Gap);
        var left = Party(line, gearCard, isLeft: true);
        var right = Party(line, gearCard, isLeft: false);
        return line.Add<UiReportParties>(parties => (parties.m_left, parties.m_right) = (left, right));
    }

    /// <summary>
    /// No report is known at this point, so the card gets a block for each kind of participant, and
    /// one for nobody. UiReportPartyInfo receives references to them all.
    /// </summary>
    static UiReportPartyInfo Party(SceneObject line, UiGuardianGearOverlay gearCard, bool isLeft)
    {
        var card = line.Card().Share();
        var head = card.Line(Theme.Tight, name: "Head");
        var role = head.Role();
        var winner = head.Sign(Sign.Trophy, Theme.Gold400, Theme.SmallSign).SceneObject;
        var style = card.SideStyle(role);
        var player = card.PlayerBlock();
        // Only the cards of Parties set this flag. Participant uses the same block without it.
        player.m_isForSide = true;
        var apostate = card.ApostateBlock();
        var monster = card.Block<UiReportMonster>();
        // The image is not null here because Block hands its icon to WithPlace. PlayerBlock passes
        // null instead, so this line would fail for a player.
        monster.m_deadOverlay = monster.m_image!.SceneObject.Sign(Sign.Skull, Theme.Negative, Theme.SmallSign).SceneObject;
        // Anchors and pivot are all (1, 0), which puts the skull into the icon's lower right
        // corner.
        monster.m_deadOverlay.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), Vector2.Zero, new(Theme.SmallSign));
        var ground = card.Block<UiReportFarmingGround>();
        var nobody = card.Text("–", Theme.Heading, name: "Nobody").SceneObject;
        var resource = card.Line(Theme.Tight, name: "Resource").Sized(height: Theme.Row56);
        var icon = resource.GameIcon(40);
        var resourceName = resource.Text("", Theme.Body.In(Theme.Sand300), name: "Name");
        // The name takes up the free width, which moves the amount to the right edge.
        resourceName.SceneObject.Flexible();
        var amount = resource.Text("", Theme.Value, Align.MiddleRight, "Amount");
        var army = card.ArmyStats();
        var guardianSection = card.Column(Theme.Tight, name: "Guardian");
        // The narrow form has no skills, so m_skillList and m_skillWindow are null in this card.
        var guardian = guardianSection.Guardian(gearCard, isWide: false);
        var noGuardian = guardianSection.Lines("", Theme.Small, name: "No guardian");
        return card.Add<UiReportPartyInfo>(party =>
        {
            party.m_leftSide = isLeft;
            party.m_leftRightStyle = style;
            party.m_role = role;
            party.m_player = player;
            party.m_apostate = apostate;
            party.m_monster = monster;
            party.m_farmingGroundInfo = ground;
            party.m_noParticipant = nobody;
            party.m_armyValues = army;
            party.m_guardian = guardian;
            party.m_guardianNotAvailableText = noGuardian;
            // The section encloses both the guardian and the text for a missing one, so the view
            // can switch the two separately or together.
            party.m_guardianSection = guardianSection;
            party.m_winnerSign = winner;
            party.m_resourceContainer = resource;
            party.m_resourceIcon = icon;
            party.m_resourceHeadline = resourceName;
            party.m_resourceValue = amount;
        });
    }

    /// <summary>
    /// Builds the detailed module for one participant. The header lies above the card, while the
    /// other parts are inside it. As in Party, there are blocks for both a player and an apostate,
    /// and the view receives both.
    /// </summary>
    public static UiReportParticipant Participant(this SceneObject parent, UiGuardianGearOverlay gearCard)
    {
        var module = parent.Column(name: "Participant");
        var header = module.Section(" ").SceneObject;
        var card = module.Card();
        var head = card.Line(Theme.Gap, name: "Head");
        var role = head.Role();
        // Number returns the line as well as the value, so the view can hide a count together with
        // its label.
        var (armyLine, army) = Number(head, "Total");
        var (killedLine, killed) = Number(head, "enemies_fallen");
        var style = card.SideStyle(role);
        var player = card.PlayerBlock();
        var apostate = card.ApostateBlock();
        var guardian = GuardianSection(card, gearCard);
        // The next three sections are built alike and differ only in the field they are assigned
        // to below. Their order here is their order on the card.
        var troops = card.TroopSection<UiReportParticipantTroops>();
        var fortifications = card.TroopSection<UiReportParticipantTroops>();
        var undead = card.TroopSection<UiReportParticipantTroops>();
        var spiedFortifications = card.SpySection();
        var spiedTroops = card.SpySection();
        return module.Add<UiReportParticipant>(participant =>
        {
            participant.m_header = header;
            // The search includes inactive objects, so it finds the text even while its object is
            // hidden. It relies on Section having created a Text.
            participant.m_headerText = header.GetInChildren<Text>(inactive: true)!;
            participant.m_styleSwitcher = style;
            participant.m_role = role;
            (participant.m_armySizeLine, participant.m_armySize) = (armyLine, army);
            (participant.m_killedTroopsLine, participant.m_killedTroops) = (killedLine, killed);
            participant.m_playerInfo = player;
            participant.m_apostateInfo = apostate;
            participant.m_guardian = guardian;
            participant.m_troops = troops;
            participant.m_fortifications = fortifications;
            participant.m_necromancy = undead;
            participant.m_spyFortifications = spiedFortifications;
            participant.m_spyTroops = spiedTroops;
        });
    }

    static UiReportRole Role(this SceneObject line)
    {
        var text = line.Text("", Theme.Strong, name: "Role");
        // The role fills the rest of its line, so that the trophy or the counts added after it
        // stand at the right edge.
        text.SceneObject.Flexible();
        return text.Add<UiReportRole>(role => role.m_roleText = text);
    }

    /// <summary>A role above its side's column of values.</summary>
    public static UiReportRole RoleOfColumn(this SceneObject head, float width)
    {
        var text = head.Lines("", Theme.Strong, align: Align.LowerRight, name: "Role");
        // The width must equal that of the column below, or the role no longer stands above its
        // values.
        text.SceneObject.Sized(width: width);
        return text.Add<UiReportRole>(role => role.m_roleText = text);
    }

    /// <summary>Colours the card's edge and the role, depending on the side.</summary>
    static UiStyleSwitcher SideStyle(this SceneObject card, UiReportRole role)
    {
        var edge = card.Box("Edge").Free().Plate(s_edge);
        var selector = card.Add<UiStyleSelector>(s =>
        {
            s.m_target = edge.Skin();
            // The role's text is a second target of the same selector, so edge and role cannot
            // show different sides.
            s.m_additionalTargets = [role.m_roleText.Skin()];
            s.m_styles = s_side;
        });
        // Views get only the switcher, and need not know which graphics it colours.
        return card.Add<UiStyleSwitcher>(s => s.m_selectors = [selector]);
    }

    /// <summary>
    /// The key serves both as the name of the object and as the key of the label's text.
    /// </summary>
    static (SceneObject Line, Text Value) Number(SceneObject head, string key)
    {
        var line = head.Line(Theme.Tight, name: key);
        line.Text(ReportTexts.Get(key), Theme.Small, name: "Name");
        return (line, line.Text("", Theme.Strong, name: "Value"));
    }

    /// <summary>
    /// Builds the row of a player, which is one large button that opens the profile. The face takes
    /// the place of the icon that Block would add, so WithPlace gets null for it.
    /// </summary>
    static UiReportPlayerInfo PlayerBlock(this SceneObject card)
    {
        var block = card.Column(Theme.Tight, name: "Player");
        var line = block.Line(name: "Person").Sized(height: PICTURE);
        // The line has no image of its own, so this graphic gives the button a surface that reacts
        // to the pointer, gaps between the widgets included.
        line.Add<EmptyGraphic>();
        line.Add<Button>();
        var button = line.Add<UiButton>();
        var face = line.Face(PICTURE, "avatar_1", Theme.Gold400);
        var (name, alliance) = line.Pair("", "");
        // The two texts share a parent, and it is this parent that must grow, so that the rank
        // image after it moves to the right edge.
        name.Transform.Parent!.SceneObject.Flexible();
        var rank = line.RankImage();
        var profile = line.Add<UiOpenPlayerProfileButton>(b => b.m_button = button);
        // The alliance is passed as the second text, which WithPlace stores in m_level. For a
        // player, that field therefore holds the alliance and not a level.
        return block.WithPlace<UiReportPlayerInfo>(name, alliance, null, (info, below) =>
        {
            (info.m_profileImage, info.m_rankImage) = (face, rank);
            info.m_openPlayerProfileButton = profile;
            (info.m_powerLine, info.m_lostPower) = Power(below);
        });
    }

    /// <summary>
    /// An apostate looks like the other blocks with an icon, but also has a power line, which the
    /// callback adds beside the coordinates.
    /// </summary>
    static UiReportApostate ApostateBlock(this SceneObject card) =>
        card.Block<UiReportApostate>((info, below) => (info.m_powerLine, info.m_lostPower) = Power(below));

    /// <summary>
    /// Returns the line too, so that the view can hide the symbol along with the number.
    /// </summary>
    static (SceneObject Line, Text Value) Power(SceneObject below)
    {
        var line = below.Line(Theme.Tight, name: "Power");
        line.Glyph("symbol/power", Theme.SmallSign);
        return (line, line.Text("", Theme.Strong, name: "Power"));
    }

    /// <summary>
    /// Builds the shape shared by participants that are not players: an icon, two texts and the
    /// coordinates. The callback is for fields that only T has. Monsters and farming grounds need
    /// none and pass nothing.
    /// </summary>
    static T Block<T>(this SceneObject card, Action<T, SceneObject>? set = null) where T : UiReportParticipantInfo, new()
    {
        var block = card.Column(Theme.Tight, name: typeof(T).Name);
        var line = block.Line(name: "Thing").Sized(height: PICTURE);
        var icon = line.GameIcon(PICTURE);
        var (name, level) = line.Pair("", "");
        // The parent of both texts grows, so name and level stay together beside the icon.
        name.Transform.Parent!.SceneObject.Flexible();
        return block.WithPlace<T>(name, level, icon, set);
    }

    /// <summary>Adds the coordinates, which open the map, and the view for them.</summary>
    static T WithPlace<T>(this SceneObject block, Text name, Text second, UiIcon? icon, Action<T, SceneObject>? set) where T : UiReportParticipantInfo, new()
    {
        var below = block.Line(name: "Below");
        var place = below.Line(Theme.Tight, name: "Coordinates");
        // As in PlayerBlock, this makes the whole line clickable and not just its texts.
        place.Add<EmptyGraphic>();
        place.Add<Button>();
        var button = place.Add<UiButton>();
        var navigator = place.Add<UiCoordinatesNavigator>();
        place.Sign(Sign.Pin, Theme.Sky, Theme.SmallSign);
        var x = place.Text("", Theme.Strong.In(Theme.Sky), name: "X");
        place.Text(":", Theme.Strong.In(Theme.Sky), name: "Colon");
        var y = place.Text("", Theme.Strong.In(Theme.Sky), name: "Y");
        return block.Add<T>(info =>
        {
            (info.m_mapPosX, info.m_mapPosY) = (x, y);
            info.m_coordinatesButton = button;
            info.m_navigator = navigator;
            info.m_image = icon;
            (info.m_name, info.m_level) = (name, second);
            // The callback runs last, when the shared fields are set and the coordinates already
            // stand in the line, so whatever it adds to below comes after them.
            set?.Invoke(info, below);
        });
    }

    /// <summary>
    /// Puts a headline and a text for a missing guardian around the wide form of Guardian.
    /// </summary>
    static UiReportParticipantGuardian GuardianSection(SceneObject card, UiGuardianGearOverlay gearCard)
    {
        var section = card.Column(Theme.Tight, name: "Guardian");
        var headline = section.Text("", Theme.Heading, name: "Headline");
        var guardian = section.Guardian(gearCard, isWide: true);
        var none = section.Text("", Theme.Quiet, name: "No guardian");
        return section.Add<UiReportParticipantGuardian>(g =>
        {
            g.m_guardian = guardian;
            // This is the object of the same text that m_noGuardianText holds, so one field
            // switches it and the other fills it.
            g.m_containerInvalid = none.SceneObject;
            (g.m_headline, g.m_noGuardianText) = (headline, none);
        });
    }

    /// <param name="isWide">Adds the skills, and shows all gear in one line.</param>
    static UiReportGuardian Guardian(this SceneObject parent, UiGuardianGearOverlay gearCard, bool isWide)
    {
        var block = parent.Column(Theme.Tight, name: "Guardian");
        var line = block.Line(name: "About");
        var portrait = line.Box("Portrait").Sized(PORTRAIT, PORTRAIT).GuardianPortrait(new(PORTRAIT));
        var texts = line.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Heading, name: "Name");
        var levelLine = texts.Box("Level");
        levelLine.Add<FlowLayout>(l => (l.Spacing, l.Padding) = (Theme.Tight, new(0, 0, Theme.Tight / 2, Theme.Tight / 2)));
        var badge = levelLine.Icon("guardiantype/badge_common", Theme.SmallSign);
        var level = levelLine.Text("", Theme.Strong, name: "Level");
        var stars = GuardianParts.Stars(levelLine);
        // Stars, badge and level are filled by the decorator, so they have to exist before it.
        var decorator = levelLine.Add<UiGuardianReportDecorator>(d => (d.m_evolution, d.m_levelImage, d.m_levelText) = (stars, badge, level));
        // The portrait and the report view share this one decorator. A second instance for either
        // would leave the other without these widgets.
        portrait.m_decorators = [decorator];
        var experience = texts.Text("", Theme.Strong.In(Theme.Positive), name: "Experience");
        var state = texts.Text("", Theme.Strong.In(Theme.Warning), name: "State");
        var owner = block.Text("", Theme.Small, name: "Owner");
        var captor = block.Text("", Theme.Small, name: "Captor");
        var gear = block.Box("Gear");
        gear.Add<GridLayout>(grid =>
        {
            (grid.Cell, grid.Spacing) = (new(GEAR), new(Theme.Tight));
            (grid.Constraint, grid.ConstraintCount) = (GridConstraint.Columns, isWide ? GEAR_SLOTS : GEAR_SLOTS / 2);
        });
        // The collection expression runs the lazy query at once, so the slots are created here,
        // and their order in the array is their order in the grid.
        GuardianGearReportSlot[] slots = [.. Enumerable.Range(0, GEAR_SLOTS).Select(_ => gear.ReportSlot(GEAR, gearCard))];
        // Null in the narrow form, so code that uses the skill list must check for it.
        var skills = isWide ? block.BattleSkills() : null;
        return block.Add<UiReportGuardian>(guardian =>
        {
            guardian.m_guardian = portrait;
            guardian.m_reportDecorator = decorator;
            (guardian.m_guardianName, guardian.m_stateText) = (name, state);
            (guardian.m_ownerName, guardian.m_capturedByName) = (owner, captor);
            guardian.m_experience = experience;
            guardian.m_gearParent = gear;
            guardian.m_gearReportsSlots = slots;
            guardian.m_skillList = skills;
            // The window is the list's parent. If skills is null, the ?. skips the rest of the
            // chain and the field becomes null as well.
            guardian.m_skillWindow = skills?.Transform.Parent!.SceneObject;
        });
    }
}
