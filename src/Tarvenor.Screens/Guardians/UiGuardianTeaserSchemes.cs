using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Screens.Guardians;

/// How the game advertises the guardians whose material only the shop sells.
static class UiGuardianTeaserSchemes
{
    static readonly Dictionary<string, Scheme> s_schemes = new()
    {
        ["MONSTER_HEALER_PHOENIX"] = new(Theme.Accents["Legendary"], "SKILL_HEAL_TIME", "base.guardian_teasers.phoenix"),
        ["MONSTER_UNDERWORLD_LIGHT_LION"] = new(Theme.Accents["Worship"], "SKILL_GOLD_PRODUCTION", "base.guardian_teasers.lion"),
    };

    /// Null for guardians that are not advertised.
    public static Scheme? GetScheme(string guardianId) => s_schemes.GetValueOrDefault(guardianId);

    /// <param name="m_highlightedSkill">The id of the skill that makes the guardian special.</param>
    public sealed record Scheme(Color m_color, string m_highlightedSkill, string m_locaKeySkillDescription);
}
