/*
 * Builds the localized subject lines of reports and of mail replies. Methods for a kind of report
 * pick a text key and pass it down a chain of FormatSubject_Report overloads: a player becomes a
 * name, a name goes in front of the coordinates, and a missing name leads to the subject with the
 * location alone. The texts come from the section named by MAIL.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Subjects of mails and reports.</summary>
public static partial class UiTextTools
{
    const string MAIL = "base.mail";

    /// <summary>Without coordinates, the subject says that the place is unknown.</summary>
    public static string FormatSubject_Report(string key, int x, int y) =>
        x < 0 || y < 0 ? Localize(MAIL, "subject_location_unknown", false) : StringFormat.Format(Localize(MAIL, key, false), x, y);
    /// <summary>Without a name, only the coordinates are shown.</summary>
    public static string FormatSubject_Report(string key, string? name, int x, int y) =>
        string.IsNullOrEmpty(name) ? FormatSubject_LocationOnly(x, y) : StringFormat.Format(Localize(MAIL, key, false), name, x, y);
    /// <summary>
    /// The formatted name, with its alliance tag, fills placeholder 0, and x and y fill 1 and 2. If
    /// it comes out empty, the overload for names drops the given key and uses the location
    /// subject.
    /// </summary>
    public static string FormatSubject_Report(string key, UiPlayerInfo target, int x, int y) =>
        FormatSubject_Report(key, FormatPlayerName(target, withAllianceTag: true), x, y);

    /// <summary>
    /// Three arguments select the overload without a name, so the fallback from the overload with a
    /// name ends here and does not loop.
    /// </summary>
    public static string FormatSubject_LocationOnly(int x, int y) => FormatSubject_Report("subject_location", x, y);
    public static string FormatSubject_BattleReport(UiPlayerInfo target, int x, int y) => FormatSubject_Report("subject_battlereport", target, x, y);
    public static string FormatSubject_SpyReport(UiPlayerInfo target, int x, int y) => FormatSubject_Report("subject_spyreport", target, x, y);
    public static string FormatSubject_DetectedSpyReport(UiPlayerInfo target, int x, int y) => FormatSubject_Report("subject_detectedspyreport", target, x, y);
    public static string FormatSubject_MonsterReport(string guardianName, int x, int y) => FormatSubject_Report("subject_monsterreport", guardianName, x, y);
    /// <summary>
    /// The level takes the place of the name, so the text has the level in placeholder 0 and the
    /// coordinates in 1 and 2.
    /// </summary>
    public static string FormatSubject_LevelAndLocation(int level, int x, int y) => FormatSubject_Report("subject_firstkillreport", Plain(level), x, y);

    /// <summary>Adds the reply prefix only once.</summary>
    public static string FormatMailSubjectReply(string subject) =>
        Localize($"{MAIL}.replyprefix") is var prefix && subject.StartsWith(prefix, StringComparison.Ordinal) ? subject : prefix + subject;
}
