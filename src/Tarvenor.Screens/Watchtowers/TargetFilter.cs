using static Tarvenor.Model.Watchtowers.WatchtowerModel;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Picks the targets that are worth showing.</summary>
public static class TargetFilter
{
    /// <summary>Without a chosen level, there are at most `mostPerLevel` targets of one kind and level, and only beasts about as strong as the strongest
    /// that the player has slain: the first of the next level, and of the level below only kinds that have no better one.</summary>
    public static List<WatchtowerEntry> Filter(
        IReadOnlyList<WatchtowerEntry> targets, WmEntityType mode, TargetChoice choice, int highestSlain, int mostPerLevel)
    {
        bool suggests = mode == WmEntityType.Monster && choice.Monster == "";
        var counts = new Dictionary<(string, UiResourceType, int), int>();
        var accepted = new List<WatchtowerEntry>();
        foreach (var target in targets)
        {
            if (!IsAccepted(target)) continue;
            counts[KeyOf(target, target.level)] = Count(target, target.level) + 1;
            accepted.Add(target);
        }
        if (suggests && choice.Level == 0) DropNeedless();
        return accepted;

        int Count(in WatchtowerEntry target, int level) => counts.GetValueOrDefault(KeyOf(target, level));

        (string, UiResourceType, int) KeyOf(in WatchtowerEntry target, int level) => mode switch
        {
            WmEntityType.Monster => (target.monsterType ?? "", UiResourceType.Invalid, level),
            WmEntityType.FarmingGround => ("", target.farmingGroundType, level),
            _ => ("", UiResourceType.Invalid, level),
        };

        bool IsAccepted(in WatchtowerEntry target)
        {
            if (choice.Level != 0 && target.level != choice.Level) return false;
            if (choice.Level == 0 && Count(target, target.level) >= mostPerLevel) return false;
            if (choice.Level == 0 && suggests && Math.Abs(target.level - highestSlain) > 1) return false;
            return mode switch
            {
                WmEntityType.Monster => choice.Monster == "" || target.monsterType == choice.Monster,
                WmEntityType.FarmingGround => choice.Ground == UiResourceType.Invalid || target.farmingGroundType == choice.Ground,
                _ => true,
            };
        }

        void DropNeedless()
        {
            bool hasNextLevel = false;
            accepted.RemoveAll(target =>
            {
                bool isNeedless = target.level == highestSlain + 1 ? hasNextLevel
                    : target.level == highestSlain - 1 && (Count(target, target.level) > 1 || Count(target, highestSlain) > 0);
                hasNextLevel |= target.level == highestSlain + 1;
                if (isNeedless) counts[KeyOf(target, target.level)]--;
                return isNeedless;
            });
        }
    }
}
