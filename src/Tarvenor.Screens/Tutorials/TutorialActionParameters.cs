using System.Globalization;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Reads the parameters of an action by position.</summary>
static class TutorialActionParameters
{
    extension(Resp.TutorialAction action)
    {
        /// <summary>Returns an empty string if the parameter is missing.</summary>
        public string Text(int position) => action.@params.ElementAtOrDefault(position) ?? "";
        /// <summary>Returns 0 if the parameter is not a number.</summary>
        public int NumberOrZero(int position) => int.TryParse(action.Text(position), CultureInfo.InvariantCulture, out int value) ? value : 0;
        public float FractionOrZero(int position) => float.TryParse(action.Text(position), CultureInfo.InvariantCulture, out float value) ? value : 0;
        public bool Flag(int position) => bool.TryParse(action.Text(position), out bool value) && value;

        public int Number(int position) => int.Parse(action.Text(position), CultureInfo.InvariantCulture);
        public float Fraction(int position) => float.Parse(action.Text(position), CultureInfo.InvariantCulture);
        public T Member<T>(int position) where T : struct, Enum => Enum.Parse<T>(action.Text(position), ignoreCase: true);
    }
}
