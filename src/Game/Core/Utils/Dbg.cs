using System.Globalization;

namespace Tormalyn;

public static class Dbg
{
    /// <summary>
    /// Opens the cheats, the debug labels and the checks of the tables. Only <c>./play --debug</c> sets it.
    /// </summary>
    public static bool IsDebug;

    public static void Log(object? message) => Engine.Log.Info($"[Log] {message}");
    public static void LogFormat(string message, params object?[] args) => Engine.Log.Info(Format("[Log] " + message, args));
    public static void LogFormat(SceneObject context, string message, params object?[] args) =>
        LogFormat($"{message} ({context.Name})", args);
    public static void Error(object? message) => Engine.Log.Error($"[Error] {message}");
    public static void ErrorFormat(string message, params object?[] args) => Engine.Log.Error(Format("[Error] " + message, args));
    public static void ErrorFormat(SceneObject context, string message, params object?[] args) =>
        ErrorFormat($"{message} ({context.Name})", args);

    /// <summary>Says nothing, whatever it finds.</summary>
    public static bool CheckNull<T>(T? value, string message) => value is null or "";

    static string Format(string message, object?[] args) => string.Format(CultureInfo.InvariantCulture, message, args);
}

/// <summary>Marks what the designers set or tune.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class DesignerAttribute : Attribute;

/// <summary>Marks what only code touches.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class InternalAttribute : Attribute;
