/*
 * Checks which obstacle stops an attack and what happens once the player gives up his own shield.
 * Check replaces two data providers with proxies that say yes to the named facts only, and then
 * calls MessageBoxTools. The result is read from the return value, the message box and the log.
 */
using System.Reflection;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// <summary>Tests the conditions for an attack.</summary>
public sealed class AttackCheckTests : ScreenRig
{
    /// <summary>Returns true for the members with these names, and false for all others.</summary>
    public class Answers : DispatchProxy
    {
        string[] _yes = [];

        /// <summary>
        /// Create returns an object that implements T and derives from Answers, so the cast to
        /// Answers has to go through object.
        /// </summary>
        public static T To<T>(string[] yes) where T : class
        {
            var provider = Create<T, Answers>();
            ((Answers)(object)provider)._yes = yes;
            return provider;
        }

        /// <summary>
        /// Compares the end of the name because a property is called through its getter, such as
        /// get_PlayerShieldActive. The answer is a bool, so the proxies only suit members that
        /// return one.
        /// </summary>
        protected override object Invoke(MethodInfo? targetMethod, object?[]? args) => _yes.Any(targetMethod!.Name.EndsWith);
    }

    const string HIS_SHIELD = nameof(ICityDataProvider.IsCitiesShieldActive), OWN_SHIELD = nameof(ICityDataProvider.PlayerShieldActive);
    const string NEAR = nameof(IWmMarchDataProvider.IsValidMarchDistance);

    static UiMessageBox Box => UiView.MessageBox!.Box;

    /// <summary>
    /// The cases fix the order: the other's shield comes before one's own, and one's own before the
    /// distance.
    /// </summary>
    [Theory]
    [InlineData("shieldActiveOther", HIS_SHIELD, OWN_SHIELD, NEAR)]
    [InlineData("shieldActiveYou", OWN_SHIELD)]
    [InlineData("outOfRange")]
    public void The_first_obstacle_is_named(string obstacle, params string[] facts)
    {
        Assert.False(Check(facts));
        Assert.Equal(UiTextTools.Localize($"base.errors.body_cantAttack_{obstacle}"), Box.m_description.Value);
    }

    [Fact]
    public void Who_gives_up_his_shield_is_not_asked_again()
    {
        Assert.False(Check(OWN_SHIELD, NEAR));
        Rig.Step(30);
        Rig.Click(Box.m_btOptionA);
        Assert.Equal(["given up"], Log);
        // The provider still reports the shield as active, yet the second check passes without a
        // box.
        Assert.Equal((true, false), (Check(OWN_SHIELD, NEAR), Box.IsOpen));
    }

    bool Check(params string[] facts)
    {
        (UiView.Data.CityDataProvider, UiView.Data.WmMarchDataProvider) = (Answers.To<ICityDataProvider>(facts), Answers.To<IWmMarchDataProvider>(facts));
        return MessageBoxTools.CheckIfAttackOrSpyIsPossible(_ =>
        {
            Log.Add("given up");
            return true;
        }, UiView.Data);
    }
}
