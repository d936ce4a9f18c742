namespace Tarvenor.Ui.Data.Gear;

/// The totals of an army by which a guardian's absolute bonuses are multiplied.
public interface IGuardianSkillValueProvider
{
    float GetTotalTroopDominance();
    int GetTotalUndeadAmount();
    int GetCurrentMarchSize();
}
