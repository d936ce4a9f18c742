/*
 * Builds text keys from ids, enumeration members and error numbers, mostly without looking
 * anything up. Other methods of the class pass these keys to Localize, and the two checks here ask
 * LocalizationManager whether a key exists. A changed key format must therefore match the text
 * tables as well as those callers.
 */
using System.Text.RegularExpressions;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Text keys, for callers that look them up later or check whether they exist.</summary>
public static partial class UiTextTools
{
    public static string GetGuardianNameLocaKey(string guardianId) => $"base.guardians.{guardianId}";
    public static string GetGuardianDescriptionLocaKey(string guardianId) => $"base.guardiandescriptions.{guardianId}";
    public static bool HasMonsterCorrespondingGuardianLoca(string monsterId) => LocalizationManager.KeyExists(GetGuardianNameLocaKey(monsterId));

    public static string GetModifierTargetNameLocaKey(UiModifierTarget target) => $"enums.UiModifierTarget.{NameOf(target)}";
    /// <summary>
    /// Only the middle of a key: GetModifierRelOrAbsTitle and GetModifierRelOrAbsDescription add
    /// the prefix and the ending.
    /// </summary>
    public static string GetModifierLocaKey(UiModifierTarget target, bool isAbsoluteBonus) => $"{NameOf(target)}_{(isAbsoluteBonus ? "ABS" : "REL")}";
    /// <summary>
    /// Interpolation uses the enumeration's own ToString, which yields the number for a value
    /// without a member, so NameOf is not involved.
    /// </summary>
    public static string FormatMailTypeKey(UiMailType type) => $"enums.UiMailType.{type}";
    public static string MarchTypeString(UiMarchType type) => NameOf(type);
    public static string TroopRestrictionString(UiTroopRestriction restriction) => NameOf(restriction);

    /// <summary>
    /// The group comes first in the key, though it is the second parameter: code 12 of group 3
    /// gives "base.errors.3-12".
    /// </summary>
    public static string GetServerErrorTextKey(int code, int group) => $"base.errors.{Plain(group)}-{Plain(code)}";
    public static string GetServerErrorHeadlineKey(int code, int group) => $"{GetServerErrorTextKey(code, group)}-headline";
    /// <summary>
    /// Checks the text only, not the headline.
    /// </summary>
    public static bool DoesServerErrorLocaExist(int code, int group) => LocalizationManager.KeyExists(GetServerErrorTextKey(code, group));

    public static string GetUppercase(string text) => text.ToUpper(VexelCultureInfo.CurrentCulture);

    /// <summary>"CityResources" becomes "CITY_RESOURCES".</summary>
    public static string ConvertCamelCaseToUnderscore(string input) => Capitals.Replace(input, "_$0").TrimStart('_').ToUpperInvariant();

    /// <summary>
    /// Matches single capitals, so a run of them is split up: "VIPLevel" becomes "V_I_P_LEVEL".
    /// </summary>
    [GeneratedRegex("[A-Z]")]
    private static partial Regex Capitals { get; }
}
