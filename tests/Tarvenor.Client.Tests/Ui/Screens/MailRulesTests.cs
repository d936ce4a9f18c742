/*
 * Tests the rules of the mail screens as static calls: which look a report gets, whether a sender
 * counts as an enemy, what is wrong with a new mail, who receives an answer to all, and until what
 * age a mail can be reported.
 */
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Vocabulary;
using static Tarvenor.Ui.Screens.Mails.UiMailEntryAppearanceType;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class MailRulesTests
{
    /// <summary>
    /// The type alone does not decide. A farming report about worship looks like a shrine report,
    /// and a battle report can show a cancelled rally although it is positive. The place separates
    /// cities, dungeons and alliance buildings. No case here is an attack, so a victory at an
    /// alliance building is a defense.
    /// </summary>
    [Theory]
    [InlineData(UiMailType.FarmingReport, 9, true, WmEntityType.FarmingGround, ReportShrineSuccess, UiResourceType.Worship)]
    [InlineData(UiMailType.FarmingReport, 12, false, WmEntityType.FarmingGround, ReportFarmingFailed, UiResourceType.Gold)]
    [InlineData(UiMailType.BattleReport, 3, true, WmEntityType.City, BattleWon)]
    [InlineData(UiMailType.BattleReport, 7, false, WmEntityType.Dungeon, DungeonLost)]
    [InlineData(UiMailType.BattleReport, 1, true, WmEntityType.AllianceBuilding, AllianceBuildingBattleDefenseWon)]
    [InlineData(UiMailType.BattleReport, 44, true, WmEntityType.City, RallyCancelled)]
    [InlineData(UiMailType.AllianceBuildingReport, 69, true, WmEntityType.AllianceBuilding, AllianceBuildingCitadelConstructed)]
    [InlineData(UiMailType.AllianceBuildingReport, 75, true, WmEntityType.AllianceBuilding, AllianceBuildingResourceGroundDemolished)]
    [InlineData(UiMailType.TombReport, 0, false, WmEntityType.None, Default)]
    public void Reports_look_like_their_outcome(
        UiMailType type, int summary, bool isPositive, WmEntityType place, UiMailEntryAppearanceType look, UiResourceType resource = UiResourceType.Invalid) =>
        Assert.Equal(look, MailAppearances.OfReport(type, new((Shr.ReportSummary)summary, isPositive, IsAttack: false, place, resource)));

    /// <summary>
    /// Two empty names are equal, yet the players are enemies: being without an alliance is no
    /// common membership.
    /// </summary>
    [Theory]
    [InlineData("NIL", "NIL", false)]
    [InlineData("NIL", "SET", true)]
    [InlineData("NIL", "", true)]
    [InlineData("", "", true)]
    public void Only_members_of_the_same_alliance_are_friends(string own, string sender, bool isEnemy) =>
        Assert.Equal(isEnemy, MailAppearances.IsEnemy(own, sender));

    /// <summary>
    /// The checks run in the order recipient, subject, body, and the first failure is returned. A
    /// single space is enough for subject and body. The semicolon separates names, so C;B is more
    /// than one recipient.
    /// </summary>
    [Theory]
    [InlineData("", "Hi", "Text", "base.mail.erroremptyrecipient")]
    [InlineData("B", "", "", "base.mail.erroremptysubject")]
    [InlineData("B", " ", "", "base.mail.erroremptybody")]
    [InlineData("C;B", "Hi", "Text", "base.mail.errorinvalidrecipient")]
    [InlineData("B", " ", " ", null)]
    public void A_mail_needs_one_recipient_a_subject_and_a_text(string recipient, string subject, string body, string? error) =>
        Assert.Equal(error, UiCreateMail.FindError(recipient, subject, body));

    [Fact]
    public void An_answer_to_all_leaves_out_the_player() => Assert.Equal("C;B", UiCreateMail.JoinRecipients(["Me", "C"], sender: "B", self: "Me"));

    /// <summary>
    /// The age limit is inclusive: a mail of exactly this age can still be reported, and one unit
    /// later it cannot.
    /// </summary>
    [Theory]
    [InlineData(1_209_600, true)]
    [InlineData(1_209_601, false)]
    public void Old_mails_are_no_evidence(long age, bool canReport) =>
        Assert.Equal(canReport, UiReportDialog.CanReportUser(isPlayerMail: true, isAllianceMail: false, isOwn: false, age));
}
