using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.StaticData;

/// Groups players of similar palace levels, who get the same rewards.
static class Brackets
{
    public const int COUNT = 4;
    const int LEVELS_EACH = 5;

    /// Returns a one-based index.
    public static int Of(int palaceLevel) => Math.Clamp((palaceLevel - 1) / LEVELS_EACH + 1, 1, COUNT);

    public static Gift Scale(Gift gift, int bracket) => gift with { Amount = gift.Amount * bracket };
}
