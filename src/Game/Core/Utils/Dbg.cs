using System.Globalization;

namespace Tormalyn;

/// <summary>Writes messages to the log, for debugging.</summary>
public static class Dbg
{
    /// <summary>
    /// True if the game was started with <c>./play --debug</c>. Enables the cheats, the debug labels and the data table
    /// checks.
    /// </summary>
    public static bool IsDebug;

    public static void Log(object? message) => Engine.Log.Info($"[Log] {message}");
    public static void LogFormat(string message, params object?[] args) =>
        Engine.Log.Info(Format("[Log] " + message, args));
    public static void LogFormat(SceneObject context, string message, params object?[] args) =>
        LogFormat($"{message} ({context.Name})", args);

    public static void Error(object? message) => Engine.Log.Error($"[Error] {message}");
    public static void ErrorFormat(string message, params object?[] args) =>
        Engine.Log.Error(Format("[Error] " + message, args));
    public static void ErrorFormat(SceneObject context, string message, params object?[] args) =>
        ErrorFormat($"{message} ({context.Name})", args);

    /// <summary>Returns true if the value is null or an empty string. Doesn't log the message.</summary>
    public static bool CheckNull<T>(T? value, string message) => value is null or "";

    static string Format(string message, object?[] args) => string.Format(CultureInfo.InvariantCulture, message, args);
}

/// <summary>Marks a member whose value is set or tuned by the game's designers.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class DesignerAttribute : Attribute;

/// <summary>Marks a member that is only set by code.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class InternalAttribute : Attribute;
