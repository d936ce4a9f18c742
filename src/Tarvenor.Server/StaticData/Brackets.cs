using Tarvenor.Rules.Tables;

namespace Tarvenor.Server.StaticData;

/// Players of similar palace levels get rewards of the same size.
static class Brackets
{
    public const int COUNT = 4;
    const int LEVELS_EACH = 5;

    /// From 1.
    public static int Of(int palaceLevel) => Math.Clamp((palaceLevel - 1) / LEVELS_EACH + 1, 1, COUNT);

    public static Gift Scale(Gift gift, int bracket) => gift with { Amount = gift.Amount * bracket };
}
