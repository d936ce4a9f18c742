using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>How large, how many and how fast marches may be, and what spies cost.</summary>
public interface IMarchDataProvider
{
    int GetMaxMarchArmySize(OptionalOut<UiModifierSource>? boostSource = null, IModifierExtension? extension = null);
    int GetMaxConcurrentMarchCount(OptionalOut<UiModifierSource>? boostSource = null);
    /// <summary>0 without speed.</summary>
    int GetMarchDurationSecs(float marchSpeed, float marchDistance);
    void GetSpyCost(int enemyPalaceLevel, WmEntityType marchTargetType, out int cost, out UiResourceType type);
    float GetSpyMarchSpeed();
    float GetTradeMarchSpeed();

    /// <summary>War marches keep the player from raising a shield.</summary>
    int GetWarMarchesCount();
    bool HasPlayerAnyWarMarches();
    bool HasAnyNotRecallableWarMarches();
    bool IsWarMarch(UiMarchType marchType);
}
