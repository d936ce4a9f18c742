namespace Tarvenor.Model.DivinePowers;

/// <summary>Researches divine powers. A cost above 0 offers the premium currency for having it done at once.</summary>
public interface IDivinePowersService : Net.IService
{
    Promise Upgrade(string id, UiDivinePowerGroup group, int targetLevel, int ankhsCosts);
    Promise Activate(string id, UiDivinePowerGroup group, int ankhsCosts);
    Promise Cancel(string id, UiDivinePowerGroup group, int targetLevel);
}
