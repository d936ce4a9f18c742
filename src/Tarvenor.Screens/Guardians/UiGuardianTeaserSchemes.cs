using Tarvenor.Ui.Screens.Payments;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The advertisements for the guardians whose material only the shop sells.</summary>
static class UiGuardianTeaserSchemes
{
    static readonly Dictionary<string, Scheme> s_schemes = new()
    {
        ["MONSTER_HEALER_PHOENIX"] = new("guardian", "SKILL_HEAL_TIME", "base.guardian_teasers.phoenix"),
        ["MONSTER_UNDERWORLD_LIGHT_LION"] = new("vip", "SKILL_GOLD_PRODUCTION", "base.guardian_teasers.lion"),
    };

    /// <summary>Returns null for guardians that are not advertised.</summary>
    public static Scheme? GetScheme(string guardianId) => s_schemes.GetValueOrDefault(guardianId);

    public static UiPaymentOfferColorScheme? GetColorScheme(string guardianId) =>
        GetScheme(guardianId) is { } scheme && UiPaymentOfferColorSchemes.GetByName(scheme.m_colorScheme, out var colors) ? colors : null;

    /// <param name="m_colorScheme">The look of the offers for such guardians.</param>
    /// <param name="m_highlightedSkill">The id of the skill that makes the guardian special.</param>
    /// <param name="m_locaKeyCornerText">The text key of the label on the guardian's picture.</param>
    public sealed record Scheme(
        string m_colorScheme, string m_highlightedSkill, string m_locaKeySkillDescription, string m_locaKeyCornerText = "base.payment.banner_default");
}
