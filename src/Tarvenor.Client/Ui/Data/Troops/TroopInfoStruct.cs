namespace Tarvenor.Ui.Data.Troops;

/// <summary>A line of an overview: how many troops of a kind stand in the city, or how many of them are out on marches.</summary>
public readonly struct TroopInfoStruct(STroopType troopType, int amount, bool onMarch)
{
    public readonly STroopType m_troopType = troopType;
    public readonly int m_amount = amount;
    public readonly bool m_onMarch = onMarch;
}
