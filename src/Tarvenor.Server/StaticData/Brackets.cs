using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.StaticData;

/// <summary>Groups players of similar palace levels, who get the same rewards.</summary>
static class Brackets
{
    public const int COUNT = 4;
    const int LEVELS_EACH = 5;

    /// <summary>Returns a one-based index.</summary>
    public static int Of(int palaceLevel) => Math.Clamp((palaceLevel - 1) / LEVELS_EACH + 1, 1, COUNT);

    /// <summary>Returns the lowest palace level of a bracket.</summary>
    public static int FirstLevel(int bracket) => 1 + (bracket - 1) * LEVELS_EACH;

    public static Gift Scale(Gift gift, int bracket) => gift with { Amount = gift.Amount * bracket };
}
