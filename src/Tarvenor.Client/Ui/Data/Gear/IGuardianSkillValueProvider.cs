namespace Tarvenor.Ui.Data.Gear;

/// <summary>The totals of an army by which a guardian's absolute bonuses are multiplied.</summary>
public interface IGuardianSkillValueProvider
{
    float GetTotalTroopDominance();
    int GetTotalUndeadAmount();
    int GetCurrentMarchSize();
}
